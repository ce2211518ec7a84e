#!/usr/bin/env bash
# Runs the tests; with --all the slow ones too, and what is measured over many seasons.
set -euo pipefail
cd "$(dirname "$0")"
source ./scripts/ready.sh

dotnet build Pitchvane.slnx --nologo -v q
run() { dotnet test --project tests/Pitchvane.Tests --no-build "$@"; }
if [ $# = 0 ]; then run --filter-not-trait Category=Slow Category=Measurement
elif [ "$1" = --all ]; then
  run --filter-not-trait Category=Measurement
  run --filter-trait Category=Measurement --output Detailed # their figures are worth reading
else run "$@"
fi
