#!/usr/bin/env bash
# Passes the tests. Installs what this machine lacks, and says so.
set -euo pipefail
cd "$(dirname "$0")"
source ./scripts/ready.sh

dotnet build Pitchvane.slnx --nologo -v q
dotnet test tests/Pitchvane.Tests --no-build --nologo "$@"
