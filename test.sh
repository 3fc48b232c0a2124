#!/usr/bin/env bash
# Builds everything, passes all tests and ends with their number. Arguments go to "dotnet test".
set -euo pipefail
cd "$(dirname "$0")"
./setup.sh
log=$(mktemp)
trap 'rm -f "$log"' EXIT

dotnet build Benchside.slnx --nologo -v quiet -clp:NoSummary
code=0
dotnet test Benchside.slnx --no-build --nologo "$@" | tee "$log" || code=$?
awk -F'[:,]' '/^(Passed|Failed)! / { failed += $2; passed += $4 } END { printf "%d passed, %d failed\n", passed, failed }' "$log"
exit "$code"
