#!/usr/bin/env bash
# Runs the game in a real window on a virtual screen, with real mouse and key events. Exits with 77 where that cannot be done.
# Nothing here waits for a fixed time: each step waits for what the game writes, so a slow machine only makes it take longer.
set -euo pipefail
root=$(cd "$(dirname "$0")/.." && pwd)
source "$root/tools/setup.sh"

readonly skipped=77 patience=120
work=$(mktemp -d)
data=$work/data

clean_up() {
  jobs -p | xargs kill 2>/dev/null || true
  wait
  rm -rf "$work"
}

fail() {
  echo "FAILED: $1" >&2
  tail -n 20 "$work"/*.txt "$data/log.txt" "$data/analytics.jsonl" >&2 2>/dev/null || true
  exit 1
}

passed() { echo "ok: $1"; }

# await WHAT COMMAND...: repeats the command until it succeeds, for as long as the process $watched lives.
await() {
  local what=$1 deadline=$((SECONDS + patience))
  shift
  until "$@"; do
    kill -0 "$watched" 2>/dev/null || fail "the process ended before $what"
    ((SECONDS < deadline)) || fail "$patience s went by before $what"
    sleep 0.2
  done
}

start_screen() {
  rm -f "$work/display" "$work/Xvfb_screen0"
  Xvfb -displayfd 3 -screen 0 1280x720x24 -fbdir "$work" -nolisten tcp -noreset 3>"$work/display" 2>"$work/screen.txt" &
  watched=$!
  await "the virtual screen was up" test -s "$work/display"
  export DISPLAY=":$(<"$work/display")"
}

# The first level can stand before its window does, and a window forgets what it is told before its first picture.
has_window() { window=$(xdotool search --onlyvisible --name '^Vantors$') && packs_to_more_than 50000 "$work/Xvfb_screen0"; }

has_recorded() { grep -qs "$1" "$data/analytics.jsonl"; }

click_to_start() {
  xdotool mousemove --window "$window" 900 400 click 1
  has_recorded '"GameScreen"'
}

# Noise and pictures pack badly; silence and blank screens pack to almost nothing.
packs_to_more_than() { (($(gzip -1 <"$2" | wc -c) > $1)); }

check_without_display() {
  local said
  said=$(env -u DISPLAY XDG_RUNTIME_DIR="$work" timeout $patience "${game[@]}" 2>&1) && fail "the game reports success without a display"
  [[ $said == *"No display"* && $said != *$'\n'* ]] || fail "without a display the game says: $said"
  rm -rf "$data"
  passed "without a display the game says so in one line"
}

check_published_game() {
  SDL_AUDIO_DRIVER=disk SDL_AUDIO_DISK_OUTPUT_FILE=$work/sound.raw "${game[@]}" --size 360x640 2>"$work/game.txt" &
  watched=$!
  await "the main menu was shown" has_recorded application_loaded
  await "the window was open" has_window

  # The click lies outside the old window, so it starts the level only if the menu has followed the new size.
  xdotool windowmove "$window" 0 0 windowsize "$window" 1120 480 windowfocus "$window"
  await "a click in the resized window started the level" click_to_start
  await "the fight began" has_recorded level_started
  await "the window showed a picture" packs_to_more_than 300000 "$work/Xvfb_screen0"
  passed "the published game follows a resize from 9:16 to 21:9, and a click starts the level"

  xdotool key Escape
  await "Escape paused the game" has_recorded '"PauseScreen"'
  passed "Escape pauses"

  kill "$watched"
  wait "$watched" || fail "the game ended with the code $?"
  grep -qs ownedWeapons "$data/save.json" || fail "nothing was saved"
  ! grep -q Error: "$data/log.txt" || fail "errors were logged"
  passed "it ends cleanly, with its values saved and no error logged"

  packs_to_more_than $(($(wc -c <"$work/sound.raw") / 10)) "$work/sound.raw" || fail "the sound is silent"
  passed "it makes sound"
}

# Keys wait in line for their frames, but a letter is heard only once a field has the keyboard.
type_level_7() {
  xdotool key BackSpace 7
  sleep 2
  grep -qs '"level": *7\b' "$data/save.json"
}

check_debug_menu() {
  rm -r "$data"
  SDL_AUDIO_DRIVER=dummy "${game[@]}" --debug --size 640x360 2>"$work/game.txt" &
  watched=$!
  await "the main menu was shown" has_recorded application_loaded
  await "the window was open" has_window
  xdotool windowfocus --sync "$window"

  # The page "Motion", and there the field "Go to level".
  xdotool key F1 Tab Tab Return Tab Tab Tab
  await "the typed level was saved" type_level_7
  kill "$watched"
  wait "$watched" || fail "the game ended with the code $?"
  ! grep -q Error: "$data/log.txt" || fail "errors were logged"
  rm -r "$data"
  passed "F1 opens the page menu, and a level number is typed into it"
}

# The game takes an unknown renderer for a graphics card, and two threads of a software renderer make a slow one.
check_slow_graphics_card() {
  force_gl_renderer="Some GPU" LP_NUM_THREADS=2 SDL_AUDIO_DRIVER=dummy "${game[@]}" --size 640x360 2>"$work/game.txt" &
  watched=$!
  for quality in "a high picture" "now medium" "now plain"; do
    await "the log told of \"$quality\"" grep -qs "$quality" "$data/log.txt"
  done

  kill "$watched"
  wait "$watched" || fail "the game ended with the code $?"
  ! grep -q Error: "$data/log.txt" || fail "errors were logged"
  grep -qs '"PictureQuality": *"\(plain\|small\)"' "$data/save.json" || fail "the quality was not saved"
  passed "on a slow graphics card the picture steps down from high to plain, and stays so for the next start"
}

check_old_graphics_card() {
  local blank
  blank=$(gzip -1 <"$work/Xvfb_screen0" | wc -c)
  MESA_GL_VERSION_OVERRIDE=2.1 "${game[@]}" 2>"$work/game.txt" &
  watched=$!
  await "the log gave the reason" grep -qs "OpenGL 3.3 is not available" "$data/log.txt"
  await "a message box was shown" packs_to_more_than $((blank + 1000)) "$work/Xvfb_screen0"
  kill -9 "$watched"
  wait "$watched" 2>/dev/null || true
  rm -r "$data"
  passed "without OpenGL 3.3 a message box and the log say so"
}

# The game's time stands still while a frame is drawn or an event is sent, so the play is the same on every machine.
play_in_window() {
  local level=$1
  shift
  SDL_AUDIO_DRIVER=dummy timeout 600 "$root/workbench" play --window --from "$level" --fps 15 "$@" >"$work/play$level.txt" 2>&1
}

# await_win PROCESS LEVEL MODE
await_win() {
  wait "$1" || fail "in level $2 the scripted player got stuck or met an error"
  grep -q "\"mode\":\"$3\",.*\"result\":\"won\"" "$work/play$2.txt" || fail "level $2 was not won in the mode $3"
}

# All four are played at once. The one that uses the X server's mouse needs a screen to itself.
check_a_level_of_each_scene() {
  local modes=([1]=AroundTower [7]=Cover [13]=BossMode [20]=DestroyBossMode) players=() level
  "$root/workbench" --help >"$work/workbench.txt" || fail "the workbench does not start"
  for level in 7 13 20; do
    play_in_window $level --size 480x270 &
    players[level]=$!
  done

  start_screen
  play_in_window 1 --xdotool --size 640x360 &
  players[1]=$!
  for level in "${!modes[@]}"; do
    await_win "${players[level]}" "$level" "${modes[level]}"
  done
  passed "level 1 is won with the X server's mouse, and a level of each other scene in a window"
}

publish() { DOTNET_NOLOGO=1 dotnet publish "$root/src/Vantors" -c Release -v quiet -o "$work/published" "$@" >"$work/publish.txt"; }

# The packages that make machine code can be out of reach. Then the game is published as for another system, and needs .NET.
without_native_compiler() {
  grep -q "error NU1" "$work/publish.txt" || return
  echo "The game is not checked as machine code: $(grep -m 1 -o "error NU1.*" "$work/publish.txt")" >&2
  DOTNET_ROOT=$(dirname "$(readlink -f "$(command -v dotnet)")")
  export DOTNET_ROOT
  publish -p:PublishAot=false
}

trap clean_up EXIT
[ "$(uname)" = Linux ] || { echo "The window check needs Linux." >&2; exit $skipped; }
lacking=
need_program Xvfb xvfb || lacking=yes
need_program xdotool xdotool || lacking=yes
need_window_libraries || lacking=yes
[ -z "$lacking" ] || exit $skipped
need_dotnet

publish || without_native_compiler || fail "dotnet publish"
notices="NOTICES Rubik-LICENSE Jitter2-LICENSE"
[ -e "$work/published/Vantors.dll" ] || notices+=" DotNet-LICENSE DotNet-NOTICES"
for notice in $notices; do
  [ -s "$work/published/$notice.txt" ] || fail "the published folder lacks $notice.txt"
done
game=("$work/published/Vantors" --data "$data")
unset WAYLAND_DISPLAY SDL_VIDEO_DRIVER SDL_VIDEODRIVER
cd /

check_without_display
start_screen
check_old_graphics_card
check_published_game
check_debug_menu
check_slow_graphics_card
check_a_level_of_each_scene
