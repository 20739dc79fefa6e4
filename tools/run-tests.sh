#!/usr/bin/env bash
# Runs the built suites, each shared among as many processes as there are cores, or as TEST_PROCESSES says. Arguments go to the runner.
set -euo pipefail
root=$(cd "$(dirname "$0")/.." && pwd)
processes=${TEST_PROCESSES:-$(getconf _NPROCESSORS_ONLN)}
work=$(mktemp -d)
trap 'jobs -p | xargs kill 2>/dev/null || true; rm -rf "$work"' EXIT

program_of() { echo "$root/artifacts/bin/$1/release/Vantors.$1.dll"; }

suites=(Engine.Tests Game.Tests)
for suite in "${suites[@]}"; do
  [ -f "$(program_of "$suite")" ] || { echo 'Run `dotnet build -c Release` first.' >&2; exit 1; }
done

status=0
for suite in "${suites[@]}"; do
  mkdir "$work/$suite"
  workers=()
  for ((i = 0; i < processes; i++)); do
    VANTORS_TEST_CLAIMS=$work/$suite dotnet "$(program_of "$suite")" \
      -noColor -noLogo -preEnumerateTheories "$@" >"$work/$suite.$i.txt" 2>&1 &
    workers+=($!)
  done
  for i in "${!workers[@]}"; do
    wait "${workers[i]}" || { status=1; cat "$work/$suite.$i.txt"; }
  done
done

# A process that crashed has written no summary, and counts as one failure. A filter that no test matches is a mistake.
awk -v started=$((2 * processes)) -F '[:,] +' '
  / Total: [0-9]+/ { ended++; passed += $2 - $6 - $8 - $10; failed += $4 + $6 }
  END {
    failed += started - ended
    printf "%d passed, %d failed\n", passed, failed
    exit passed + failed == 0
  }' "$work"/*.txt || { status=1; echo 'No test was run.' >&2; }
exit $status
