# For ./play and ./test: installs what is missing, then builds.
# build FOLDER TARGET CMAKE-OPTIONS...
# install_missing [PACKAGE...]: other tools name their own

fail() {
  echo "$*" >&2
  exit 1
}

install_missing() {
  local wanted missing package
  wanted=${*:-$(sed 's/^[^:]*://' tools/packages.txt)}
  missing=$(comm -23 <(printf '%s\n' $wanted | sort -u) \
                     <(dpkg-query -W -f '${db:Status-Status} ${Package}\n' $wanted 2>/dev/null | sed -n 's/^installed //p' | sort -u))
  [ -z "$missing" ] && return
  echo "Installing:" $missing
  local root=
  [ "$(id -u)" = 0 ] || root=sudo
  [ -z "$root" ] || command -v sudo >/dev/null || fail "These packages are missing, and there is no sudo to install them."
  local log
  log=$(mktemp)
  $root apt-get update -qq >"$log" 2>&1 || echo "The list of packages may be out of date: $(tail -n 1 "$log")" >&2
  $root env DEBIAN_FRONTEND=noninteractive apt-get install -y -qq --no-install-recommends $missing >"$log" 2>&1 </dev/null ||
    { tail -n 20 "$log" >&2; rm -f "$log"; fail "The packages could not be installed."; }
  rm -f "$log"
}

build() {
  local folder=$1 target=$2
  shift 2
  install_missing
  exec 9>"$folder.lock"  # held until the script ends: two at a time would spoil each other's work
  flock 9
  [ -f "$folder/build.ninja" ] || echo "Building. The first time takes a few minutes."
  if [ ! -f "$folder/build.ninja" ] || [ "$(cat "$folder.options" 2>/dev/null)" != "$*" ]; then
    cmake -G Ninja -S . -B "$folder" "$@" >"$folder.log" 2>&1 || { cat "$folder.log" >&2; fail "The build could not be set up."; }
    echo "$*" >"$folder.options"
  fi
  # JOBS=3 ./play leaves room for others.
  ninja -C "$folder" --quiet ${JOBS:+-j "$JOBS"} "$target" | grep -v '^ninja: no work to do\|^-- '
  [ "${PIPESTATUS[0]}" = 0 ] || fail "The build failed."
}
