# What the commands in the repository's root share. They set $root before they read this file.

need_dotnet() {
  command -v dotnet >/dev/null || { echo "The .NET 10 SDK is needed, but \"dotnet\" was not found." >&2; exit 1; }
}

# Builds a project in Release unless nothing has changed since, and speaks only of a failure, on standard error.
build() {
  local project=$1 program=$2 stamp output
  stamp="$(dirname "$program")/.built"
  if [ -f "$program" ] && [ -f "$stamp" ] &&
    [ -z "$(find "$root/src" "$root/tools" "$root"/*.props -newer "$stamp" -print -quit)" ]; then
    return
  fi

  need_dotnet
  mkdir -p "$(dirname "$stamp")"
  touch "$stamp.next"
  output=$(DOTNET_NOLOGO=1 dotnet build "$root/$project" -c Release -v quiet -p:RunAnalyzers=false 2>&1) || { echo "$output" >&2; exit 1; }
  mv "$stamp.next" "$stamp"
}

# On Linux, brings the Debian packages for a shared library that is missing, or names them where it may not.
need_library() {
  local library=$1 sudo=
  shift
  if [ "$(uname)" != Linux ] || [[ $(PATH=$PATH:/sbin ldconfig -p 2>/dev/null) == *"$library"* ]]; then
    return
  fi

  [ "$(id -u)" = 0 ] || sudo="sudo -n"
  { $sudo apt-get update && $sudo apt-get install -y --no-install-recommends "$@"; } >/dev/null 2>&1 ||
    echo "$library is missing; on Debian and Ubuntu these packages bring it: $*" >&2
}
