# What the commands in the repository's root share. They set $root before they read this file.

need_dotnet() {
  command -v dotnet >/dev/null || { echo "The .NET 10 SDK is needed, but \"dotnet\" was not found." >&2; exit 1; }
}

# Builds a project in Release unless nothing has changed since, and speaks only on standard error.
build() {
  local project=$1 program=$2 stamp output
  stamp="$(dirname "$program")/.built"
  if [ -f "$program" ] && [ -f "$stamp" ] &&
    [ -z "$(find "$root/src" "$root/tools" "$root"/Directory.* -newer "$stamp" -print -quit)" ]; then
    return
  fi

  need_dotnet
  echo "Building. This takes a moment." >&2
  mkdir -p "$(dirname "$stamp")"
  touch "$stamp.$$"
  output=$(DOTNET_NOLOGO=1 dotnet build "$root/$project" -c Release -v quiet -p:RunAnalyzers=false 2>&1) ||
    { rm "$stamp.$$"; echo "$output" >&2; exit 1; }
  mv "$stamp.$$" "$stamp"
}

# A machine without a desktop has neither OpenGL nor the X libraries that a window loads.
need_window_libraries() {
  need_library libGL.so.1 libgl1 libglx-mesa0 libgl1-mesa-dri || return
  need_library libXi.so.6 libx11-6 libxext6 libxi6 libxrandr2 libxcursor1 libxfixes3
}

# Installs Debian packages where this user may without being asked for a password.
install_packages() {
  local sudo=
  [ "$(id -u)" = 0 ] || sudo="sudo -n"
  echo "Installing the system packages that are missing: $*" >&2
  { $sudo apt-get update && $sudo env DEBIAN_FRONTEND=noninteractive apt-get install -y --no-install-recommends "$@"; } >/dev/null 2>&1
}

# need_library FILE PACKAGE... and need_program NAME PACKAGE...: on Linux, install what is missing, or name it and fail.
need_library() { need has_library "$@"; }
need_program() { need "command -v" "$@"; }

has_library() { [[ $(PATH=$PATH:/sbin ldconfig -p 2>/dev/null) == *"$1"* ]]; }

need() {
  local is_there=$1 thing=$2
  shift 2
  [ "$(uname)" != Linux ] || $is_there "$thing" >/dev/null || install_packages "$@" ||
    { echo "$thing is missing and cannot be installed from here; on Debian and Ubuntu these packages bring it: $*" >&2; return 1; }
}
