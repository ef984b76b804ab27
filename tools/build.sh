# Shared by ./play and ./check: installs what is missing, configures and builds. Sourced, not run.
#   build FOLDER [CMAKE OPTION...] -- [TARGET...]

set -euo pipefail
cd -P "$(dirname "${BASH_SOURCE[0]}")/.."  # by one name, or all would be built again for another

install_packages() {
  local missing=()
  for package in $(cat tools/packages.txt); do
    dpkg-query -W -f '${Status}' "$package" 2>/dev/null | grep -q 'ok installed' || missing+=("$package")
  done
  [ ${#missing[@]} -eq 0 ] && return
  echo "Installing: ${missing[*]}"
  local root=()
  [ "$(id -u)" -eq 0 ] || root=(sudo)
  "${root[@]}" apt-get update -qq
  "${root[@]}" env DEBIAN_FRONTEND=noninteractive apt-get install -y -qq --no-install-recommends "${missing[@]}" >/dev/null
}

# What runs for minutes ends with this script, however that ends.
bound=(setpriv --pdeathsig TERM)

# CMake refuses a folder that was configured somewhere else: the project has moved, or is a copy.
has_moved() {
  [ -f "$1/CMakeCache.txt" ] && ! grep -qxF "CMAKE_HOME_DIRECTORY:INTERNAL=$PWD" "$1/CMakeCache.txt"
}

# Of ninja's output it shows how far the build is: a line that counts up, or one every ten seconds where no terminal
# shows it. Whatever else comes is shown as it is: a warning, or an error.
show_progress() {
  local line next=$((SECONDS + 2)) clear='' end='\n'  # most builds are over by then
  if [ -t 1 ]; then clear='\r\033[K' end=''; fi
  while IFS= read -r line; do
    case $line in
      'ninja: no work to do.' | 'ninja: Entering directory'*) ;;
      'Building: '*)
        if [ -z "$end" ] || [ $SECONDS -ge $next ]; then printf "$clear%s done$end" "${line%% done*}"; fi
        if [ $SECONDS -ge $next ]; then next=$((SECONDS + 10)); fi
        ;;
      *) printf "$clear%s\n" "$line" ;;
    esac
  done
  printf "$clear"
}

build() {
  local folder=$1 options=()
  shift
  while [ "$1" != -- ]; do
    options+=("$1")
    shift
  done
  shift
  install_packages
  mkdir -p "$folder"
  local lock  # two builds at once would spoil each other's files
  exec {lock}<"$folder"
  flock --nonblock $lock || { echo "Waiting for another build of the game."; flock $lock; }
  [ -f "$folder/build.ninja" ] || echo "Building the game. The first time that takes five to ten minutes."
  if has_moved "$folder"; then options+=(--fresh); fi
  "${bound[@]}" cmake -G Ninja -B "$folder" "${options[@]}" >"$folder.log" 2>&1 || { cat "$folder.log"; exit 1; }
  rm -f "$folder.log"
  NINJA_STATUS='Building: %p done ' "${bound[@]}" ninja -C "$folder" "$@" | show_progress
  exec {lock}<&-
}
