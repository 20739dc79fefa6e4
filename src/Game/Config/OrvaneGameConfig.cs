/*
 * Keeps the tunable settings as public instance fields whose initializers are the defaults, so a
 * new instance starts out as the complete built-in set. The field name is the lookup: FieldOf
 * turns a key into its field by reflection, and GetText and SetText go through it to read and
 * write the text settings. Code elsewhere also names keys by nameof, as EventWaveRewardConfigs
 * does, so renaming a field renames the key that is looked up. Lists, pairs and JSON stay raw text
 * here; nothing in the class parses or checks them, which is left to the readers.
 */
using System.Reflection;

namespace Vantors.Game.Config;

/// <summary>Every remotely tuned value with its built-in default. A field is named exactly like its key in the game settings.</summary>
public sealed class OrvaneGameConfig
{
    /// <summary>
    /// Four order settings below start from this one list. The comma that ends the first piece
    /// keeps 86 and 58 apart when the pieces are joined; without it they would read as 8658. Being
    /// private, the constant is out of reach of FieldOf, which finds public fields only, so it does
    /// not become a key.
    /// </summary>
    private const string OutfitOrder =
        "11,9,4,12,7,5,10,8,6,23,35,36,24,33,37,22,34,38,43,47,63,44,45,64,42,46,65,61,74,84,62,72,85,60,73,86,"
        + "58,41,54,59,39,55,57,40,56,76,80,81,77,78,82,75,79,83,26,53,66,15,51,67,25,52,68,31,29,16,32,27,17,30,28,18";

    // Levels, chunks and level types
    public int chunks_per_level = 3;
    public int allow_hostage_chunk_every_level = 4;
    public int levels_on_stage = 10;
    public string levels_config_path = "BrackenfoldLevelsConfig2";
    public string ignored_patterns = "";
    public string tutorial_levels_mask = "";
    /// <summary>
    /// The name after "outfile:" is not the key here, so neither can be derived from the other;
    /// keep both when renaming.
    /// </summary>
    public string overridden_levels = "outfile:overridden_levels_bosses";
    public int boss_levels_enabled = 1;
    public int first_boss_level = 10;
    public string boss_levels_config = "outfile:boss_levels_config";
    public string main_levels_config = "outfile:main_levels_config";
    public string level_random_patterns_config = "outfile:level_random_patterns_config";
    public string level_cover_patterns_config = "outfile:level_cover_patterns_config";
    public string level_boss_patterns_config = "outfile:level_boss_patterns_config";
    public string level_event_patterns_config = "outfile:level_event_patterns_config";
    public string level_destroy_boss_patterns_config = "outfile:level_destroy_boss_patterns_config";
    public int random_levels_cover_count = 5;
    public int random_levels_max_cover_in_row = 2;
    public int random_levels_max_vanilla_in_row = 2;
    /// <summary>
    /// Repeats are part of the value: "default" fills three of the five entries, so reading the
    /// list into a set would shrink it to three.
    /// </summary>
    public string random_levels_cover_pool = "street,multiple_hostages,default,default,default";
    public int random_cover_levels = 3;
    public int destroy_boss_enabled = 1;
    public int destroy_boss_start_level = 20;
    public int destroy_boss_period = 20;
    public string bonus_levels = "outfile:bonus_levels";
    public string bonus_levels_rotation = "";
    public int bonus_levels_enabled = 1;
    public int free_bonus_level = 0;
    public int enable_hostage_vanilla = 1;

    // Difficulty and character health
    public int adaptive_difficulty_start_level = 2;
    public int use_default_difficulty_system = 0;
    /// <summary>
    /// The default of 40 sits midway between the bounds 30 and 50, and the two mode thresholds, 35
    /// and 45, lie inside them. Moving one number alone can break that order, and nothing here
    /// checks it.
    /// </summary>
    public float movement_speed_min = 30;
    public float movement_speed_max = 50;
    public float movement_speed_default = 40;
    public float max_helicopter_speed = 45;
    public float hard_mode_threshold = 45;
    public float easy_mode_threshold = 35;
    public string victory_step_sequence = "[5,2,1]";
    public string lose_step_sequence = "[5,2,1]";
    /// <summary>
    /// Written without the square brackets that the win and lose sequences above have, so the two
    /// forms are not interchangeable for a reader that expects one of them.
    /// </summary>
    public string shield_lose_step_sequence = "4,2";
    public float difficulty_step_win_multiplier = 4;
    public float difficulty_step_lose_multiplier = 8;
    /// <summary>
    /// Two thirds, to the precision of a float: 30 multiplied by it gives 20.
    /// </summary>
    public float difficulty_max_deceleration_coefficient = 0.6666667f;
    public int change_difficulty_by_deceleration_on = 0;
    public int shields_change_difficulty = 0;
    public string predefined_levels_loserates = "outfile:predefined_levels_loserates";
    public string random_levels_loserates = "outfile:random_levels_loserates";
    public string cover_difficulty_config = "outfile:cover_difficulty_config";
    public int start_level_use_difficulty_event_cover = 200;
    public string health_level_by_level = "2000000,3000000";
    /// <summary>
    /// Seven rising numbers. The armored explosive list below has the same text as a literal of its
    /// own, so a change made here does not reach it.
    /// </summary>
    public string health_level_by_level_cover = "70,120,170,250,330,410,500";
    public string health_level_by_level_cover_strong = "70,120,170";
    public string health_level_by_level_boss = "50,100,150";
    public string health_level_by_level_destroy_boss = "50,100,150";
    public string health_level_by_level_cover_armored_explosive = "70,120,170,250,330,410,500";
    public string health_data_config = "outfile:health_data_config";
    public int use_health_boss_gun_multiplier = 1;
    public string health_boss_gun_multiplier_config = "outfile:health_boss_gun_multiplier_config";

    // Shooting, modes and feedback
    public int aim_autoshoot = 1;
    /// <summary>
    /// Declared as float although the default is whole, so a fraction such as 1.5 fits; the int
    /// settings can hold whole numbers only.
    /// </summary>
    public float aim_autoshoot_rate_modifier_vanilla = 2;
    public float aim_autoshoot_rate_modifier_bossmode = 2;
    public string aim_sensitivity_settings = "outfile:aim_sensitivity_settings";
    public int immortal_hostage = 1;
    public float cover_headshot_damage_modifier = 1;
    public float cover_mode_bullet_speed_modifier = 1;
    public float cover_mode_shoot_rate_modifier = 1;
    public float cover_mode_burst_rate_modifier = 1;
    public float cover_mode_shake_strength_modifier = 0.1f;
    public float cover_mode_dispersion_modifier = 1;
    public int cover_mode_explosion_slowdown = 1;
    public float agent_warning_distance = 3;
    public float agent_warning_timescale = 0.2f;
    public float agent_warning_dot = 0.7f;
    public int cover_shields_active = 1;
    public int enable_armored_explosive = 1;
    public float boss_mode_explosion_damage_multiplier = 1;
    public float boss_mode_watertower_damage_multiplier = 1;
    public float destroy_boss_trap_damage_multiplier = 1;
    public float minion_frog_aim_scatter = 1;
    public int killcam_pause_active = 1;
    public int killcam_pause_seconds = 5;
    public int killcam_min_chunks = 3;
    public int shots_haptic_enabled = 1;
    public int explosions_haptic_enabled = 1;
    public int blood_default_settings = 1;

    // Level rewards and the win screen
    public int enemies_to_money_multiplier = 5;
    public int armored_to_money_multiplier = 10;
    public int boss_to_money_multiplier = 15;
    public int hostages_to_money_multiplier = 10;
    public int cover_mode_enemies_to_money_multiplier = 1;
    public int cover_mode_armored_to_money_multiplier = 5;
    public int cover_mode_boss_to_money_multiplier = 5;
    public int cover_mode_big_enemy_to_money_multiplier = 1;
    public int cover_mode_strong_enemy_to_money_multiplier = 1;
    public int cover_mode_hostages_to_money_multiplier = 1;
    public int boss_mode_boss_to_money_multiplier = 5;
    public int destroy_boss_to_money_multiplier = 100;
    /// <summary>
    /// Seven entries whose order and repeats both matter to the text: "chests" stands third, with
    /// "x3" in the other six places.
    /// </summary>
    public string winscreen_sequence = "x3,x3,chests,x3,x3,x3,x3";
    public int winscreen_sequence_start = 3;
    public int winscreen_gears_reward_count = 30;
    public int winscreen_soft_reward_count = 100;
    public int winscreen_double_reward_enabled = 1;
    public int winscreen_bossmode_type = 2;
    public int money_x3_start_level = 3;
    public int chests_start_level = 5;
    public int gunshop_start_level = 3;
    public int clothes_customize_start_level = 1;
    /// <summary>
    /// The three chest settings start from the same name, yet each is a key of its own, so a new
    /// value for one leaves the other two alone.
    /// </summary>
    public string winscreen_chests_rewards = "outfile:winscreen_chest_rewards";
    public string winscreen_boss_blue_chests_rewards = "outfile:winscreen_chest_rewards";
    public string winscreen_boss_golden_chests_rewards = "outfile:winscreen_chest_rewards";
    public int level_ball_unlock_steps_1 = 4;
    public int level_ball_unlock_steps_2 = 7;
    public int level_ball_unlock_steps_3 = 7;
    public int winscreen_helicopter_frequency = 5;
    public int winscreen_helicopter_steps = 5;
    public int winscreen_helicopter_start_after = 3;
    public int free_customization = 0;
    public int free_helicopter_skin = 0;
    public int gameovers_before_skip_button = 2;

    // Boosters, shop, offers and purchases
    public int shield_start_level = 6;
    public int shield_period = 6;
    public int shield_lose_period = 2;
    public int free_shields_level = 1;
    public int free_shields_count = 3;
    public int shield_booster_maxcount = 3;
    public int shields_payed_count = 30;
    public string shields_payed_purchase_id = "in.app.vantors.shields.opt1.usd3";
    public int weaponbooster_start_level = 2;
    /// <summary>
    /// JSON kept inline in a raw string, so its quotes need no escapes. Id 11 occurs twice, for
    /// levels 2 and 16, so a reader that keyed the rows by id would lose one of them; the levels
    /// are distinct.
    /// </summary>
    public string booster_weapon_to_level_mapping =
        """{"mappings":[{"id":11, "level": 2}, {"id": 8, "level": 9}, {"id": 11, "level": 16}]}""";
    public int try_gun_min_level = 17;
    public int try_gun_period = 10;
    /// <summary>
    /// Pairs joined by a colon and parted by commas. The words are GunType names in lower case, so
    /// matching them to the enum has to ignore case.
    /// </summary>
    public string try_gun_sequence = "automate:26,shotgun:26";
    public int free_try_gun = 0;
    public string weapon_cost_config = "outfile:weapons_cost_1110";
    /// <summary>
    /// No id stands in both this list and the next one, so a gun has a single place across the two.
    /// Adding an id to both would end that.
    /// </summary>
    public string guns_order_soft = "2,3,19,4,10,8,5,11,49,6,38,12,24,43,13,48,15,22,44,47";
    public string guns_order_gears_and_soft = "7,20,21,9,28,42,14,51,29,40,17,27,30,39,23,45,50,41,85,25,31,46,52";
    public int guns_order_buy_count_before_gears = 5;
    /// <summary>
    /// Each id belongs with the amount of the same size below, small with 20000 for example. The
    /// big and huge ids differ only in their last part, so compare them whole.
    /// </summary>
    public string purchases_money_small_id = "in.app.vantors.money.opt1.usd5";
    public string purchases_money_big_id = "in.app.vantors.money.opt2.usd10";
    public string purchases_money_huge_id = "in.app.vantors.money.opt2.usd25";
    public int purchases_money_small_amount = 20000;
    public int purchases_money_big_amount = 50000;
    public int purchases_money_huge_amount = 150000;
    public int purchases_gun_offer_from_level = 1;
    public int purchases_discount = 80;
    /// <summary>
    /// Eight hours: 28800 / 3600 = 8.
    /// </summary>
    public int starter_pack_time_seconds = 28800;
    public int starter_pack_restore_gun_id = 11;
    public string starter_pack_inapp_id = "in.app.vantors.starter.usd3";
    /// <summary>
    /// Fifteen minutes: 900 / 60 = 15.
    /// </summary>
    public int gun_offer_time_seconds = 900;
    public int gears_offer_count = 250;
    public string gears_offer_purchase_id = "in.app.vantors.gears.opt1.usd5";
    /// <summary>
    /// Four hours, while the interval below is 172800 / 3600 = 48 hours, twelve times as long.
    /// </summary>
    public int gears_offer_duration_seconds = 14400;
    public int gears_offer_interval_seconds = 172800;
    public int not_enough_gears_shop = 0;
    public int start_pack_extended = 0;
    public string start_pack_extended_skin = "118,119,120";
    public int start_pack_extended_shields = 20;
    /// <summary>
    /// This slot and the next name the same three kinds in a different order, so their first
    /// choices differ: a shield here, a skin there.
    /// </summary>
    public string gun_offer_extended_slot1 = "shield,skin,helicopter";
    public string gun_offer_extended_slot2 = "skin,helicopter,shield";
    public int gun_offer_extended_shields = 20;
    public string gun_offer_extended_helicopter_order = "1,2,3,4,5";
    /// <summary>
    /// Equal to the first three ids of OutfitOrder, but written out by hand, so it does not follow
    /// when that list changes.
    /// </summary>
    public string gun_offer_extended_skin_order = "11,9,4";
    public float delay_continue = 2;
    public float delay_continue_boosters = 3;

    // Skins and customization
    public string character_skin_order = OutfitOrder;
    public string heads_customize_order = OutfitOrder;
    public string bodies_customize_order = OutfitOrder;
    public string legs_customize_order = OutfitOrder;
    /// <summary>
    /// The default parts 1, 2 and 3 do not occur in OutfitOrder, so code that walks only that list
    /// will not come across them.
    /// </summary>
    public int skin_default_head = 1;
    public int skin_default_body = 2;
    public int skin_default_legs = 3;
    /// <summary>
    /// Holds the ids 1 to 15 once each, but not in rising order: 15 follows 6. Position and id must
    /// not be confused.
    /// </summary>
    public string helicopter_skins_order = "1,2,3,4,5,6,15,12,13,7,10,14,9,8,11";
    /// <summary>
    /// The last resort for guns: when the configured default names no gun,
    /// WeaponCustomizationConfig looks up the built-in value of this setting. It must therefore be
    /// an id in the gun table, or GetSkinInfo returns null for an unknown gun.
    /// </summary>
    public int default_weapon_skin_id = 19;
    /// <summary>
    /// The spelling is the key itself. Correcting it here would make FieldOf return null for the
    /// present key.
    /// </summary>
    public string excluded_wepons = "";
    public int unlock_level_missions = 1000000;
    public int unlock_level_garage = 1000000;
    public int unlock_level_characters = 1000000;
    public int unlock_level_guns = 1000000;
    public string default_enemy_skin = "";
    public string default_heroic_skin = "";
    public string default_strong_skin = "";
    public string default_armored_skin = "";
    public string default_boss_skin = "";
    public string world_terrorist_skin = "";
    public string world_heroic_skin = "";
    public string overridden_skins = "";
    /// <summary>
    /// This default has a space after the comma, unlike the list below it, so splitting at the
    /// comma alone leaves a leading space on the second name.
    /// </summary>
    public string armored_skin_pool = "Armored, ArmoredExplosive";
    public string destroy_boss_skins = "DestroyBoss,DestroyBossDravok";
    public string default_hostage_skin = "Hostage_Girl";
    public string default_hostage_skin_cover = "Hostage_Girl";
    public string cover_hostage_skin_order = "Hostage_Girl";
    public string cover_multiple_hostage_skin_order = "Hostage_Girl";
    public int cover_hostage_skin_change_period = 5;
    public int cover_hostage_skin_change_start = 9999;

    // Worlds
    public int first_world_switch = 21;
    public int world_switch_period = 20;
    public string world_sequence = "cuba,winter,default";
    /// <summary>
    /// A world name and a number, parted by the same comma that separates plain lists, so only the
    /// reader of this key can tell the two forms apart.
    /// </summary>
    public string world_switch_period_override = "cottages,10";
    public string world_default = "default";
    public int cover_first_world_switch = 15;
    public int cover_world_switch_period = 10;
    public string cover_world_sequence = "cover_mode_default,cover_mode_light";
    public string cover_world_default = "cover_mode_light";
    public string boss_world_default = "boss_mode_default";
    public string destroy_boss_world_default = "destroy_boss_world_default";

    // Live events and the boss event
    public string event_data_config_new = "outfile:event_data_config_new";
    public int event_override_id = 0;
    public string event_override_name = "neon_default";
    public string event_override_type = "neon";
    public string event_helicopter = "";
    public int event_min_level = 21;
    public int event_announce_start_level = 3;
    public int energy_limit = 50;
    /// <summary>
    /// At the default cost of 5 per level, 18 energy covers three levels and leaves 3 over.
    /// </summary>
    public int event_start_energy = 18;
    public int event_level_energy_cost = 5;
    public int event_free_energy_count = 10;
    public int event_payed_energy_count = 300;
    public string event_energy_pack_id = "in.app.vantors.event.energy.usd3";
    public string event_levels_config = "outfile:event_levels_config";
    /// <summary>
    /// The numbers 1 to 29 without 10 and 20, which makes 27 entries.
    /// </summary>
    public string event_gears_levels = "1,2,3,4,5,6,7,8,9,11,12,13,14,15,16,17,18,19,21,22,23,24,25,26,27,28,29";
    public int event_level_gears_reward = 1;
    /// <summary>
    /// EventWaveRewardConfigs reads this through JsonHelper.RequireRows, so the table must be an
    /// object with a "config" array; without one, a DataException is thrown. The result is kept for
    /// the run, so a value set after the first use has no effect on it.
    /// </summary>
    public string event_wave_rewards_config = "outfile:event_wave_rewards_config";
    /// <summary>
    /// Needs the same "config" wrapper as the table above. Its rows are stored by event type, so if
    /// a type is listed twice the later row replaces the earlier one.
    /// </summary>
    public string event_wave_rewards_override_config = "outfile:event_wave_rewards_override_config";
    public int shift_event_rewards = 0;
    public string event_wave_money_rewards = "1500,2000,2500";
    public string event_wave_gears_rewards = "35,65,100";
    public int event_money_instead_gears_rewards = 0;
    public int event_shields_active = 0;
    public float event_seconds_before_close_button = 3;
    public string boss_event_config = "outfile:boss_event_config";
    public int boss_event_enabled = 1;
    public float boss_seconds_before_close_button = 3;

    // Ads, screens and device
    public int show_luremark = 1;
    public int rate_us_after_level = 2;
    /// <summary>
    /// A float, like the two event delays above, so part of a second can be set.
    /// </summary>
    public float second_until_show_close_button_rate_game_store = 2;
    public int interstitial_before_winscreen = 0;
    public int interstitial_after_rate_us = 0;
    public int cover_banner_enabled = 1;
    public int hide_banners_on_low_config = 0;
    public int performance_check_version = 0;
    public int push_notification_popup_level_index = 0;

    /// <summary>The field of a key; null when there is no such key.</summary>
    public static FieldInfo? FieldOf(string key) => typeof(OrvaneGameConfig).GetField(key);

    /// <summary>
    /// Works only for a key whose field is a string. An unknown key ends in a
    /// NullReferenceException, because FieldOf gives null, and a number such as energy_limit ends
    /// in an InvalidCastException. The exclamation marks only quiet the compiler and check nothing
    /// at run time.
    /// </summary>
    internal string GetText(string key) => (string)FieldOf(key)!.GetValue(this)!;

    /// <summary>
    /// Changes this instance only; other instances keep their values. The text is stored as it is
    /// and not converted, so "5" for an int field raises an ArgumentException instead of becoming
    /// 5.
    /// </summary>
    internal void SetText(string key, string text) => FieldOf(key)!.SetValue(this, text);
}
