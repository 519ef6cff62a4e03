/*
 * Reads whole files and replaces files through a temporary one, with POSIX calls. Write locks the
 * temporary file, empties and fills it, syncs it to disk and only then renames it over the target;
 * this order keeps the old content in place until the new one is complete. The lock belongs to the
 * open descriptor and ends when that is closed.
 */
#include "engine/data/Files.h"

#include <fcntl.h>
#include <sys/file.h>
#include <sys/stat.h>
#include <unistd.h>

#include <algorithm>
#include <cerrno>
#include <cstring>
#include <filesystem>

#include "engine/data/Log.h"

namespace engine {
namespace fs = std::filesystem;
namespace {

// Closes the file at the end of the scope. A copy would close the same number twice, so create it
// in place.
struct Descriptor {
  int number;
  ~Descriptor() { if (number >= 0) close(number); }
};

/// Opens the temporary file and locks it, as another process may be saving the same file.
int OpenLocked(const std::string& file) {
  for (;;) {
    // Opened without O_TRUNC, as another process may still be writing this file. Write empties it
    // once the lock is held.
    const int fd = open(file.c_str(), O_WRONLY | O_CREAT | O_CLOEXEC, 0666);
    if (fd < 0) return fd;
    while (flock(fd, LOCK_EX) != 0 && errno == EINTR) {}
    // While we waited for the lock, its last owner may have renamed the file that we opened. Then we need a new one.
    struct stat ours, there;
    if (fstat(fd, &ours) == 0 && stat(file.c_str(), &there) == 0 && ours.st_ino == there.st_ino) return fd;
    close(fd);
  }
}

bool WriteAll(int fd, std::string_view content) {
  while (!content.empty()) {
    // `write` may accept only a part. If it takes 6 of 10 bytes, the loop goes on with the other
    // 4.
    const ssize_t n = write(fd, content.data(), content.size());
    if (n < 0 && errno == EINTR) continue;
    if (n <= 0) return false;
    content.remove_prefix(static_cast<size_t>(n));
  }
  return true;
}

// Reports `errno`, so it must run before any other call that could change it.
bool Failed(const std::string& file) {
  Log::Error(file + ": can't be written: " + std::strerror(errno));
  return false;
}

}  // namespace

std::optional<std::string> Files::Read(const std::string& file) {
  const Descriptor in{open(file.c_str(), O_RDONLY | O_CLOEXEC)};
  struct stat info;
  // A missing file gives nullopt, an empty one an empty string. Folders and pipes are refused, as
  // their size doesn't tell how much there is to read.
  if (in.number < 0 || fstat(in.number, &info) != 0 || !S_ISREG(info.st_mode)) return std::nullopt;
  std::string content(static_cast<size_t>(info.st_size), '\0');
  size_t have = 0;
  while (have < content.size()) {
    const ssize_t n = read(in.number, content.data() + have, content.size() - have);
    if (n < 0 && errno == EINTR) continue;
    if (n < 0) return std::nullopt;
    // The file has become shorter since `fstat`. The resize below cuts off the part that wasn't
    // filled.
    if (n == 0) break;
    have += static_cast<size_t>(n);
  }
  content.resize(have);
  return content;
}

bool Files::Write(const std::string& file, std::string_view content) {
  const std::string folder = fs::path(file).parent_path().string();
  if (!folder.empty() && !MakeFolder(folder)) return false;
  const std::string temporary = file + ".tmp";
  const Descriptor out{OpenLocked(temporary)};
  if (out.number < 0) return Failed(file);
  if (ftruncate(out.number, 0) != 0 || !WriteAll(out.number, content) || fsync(out.number) != 0 ||
      rename(temporary.c_str(), file.c_str()) != 0) {
    Failed(file);
    unlink(temporary.c_str());
    return false;
  }
  // Syncs the folder, too, as it contains the new name.
  const Descriptor directory{open(folder.empty() ? "." : folder.c_str(), O_RDONLY | O_DIRECTORY | O_CLOEXEC)};
  if (directory.number >= 0) fsync(directory.number);
  return true;
}

bool Files::Exists(const std::string& file) {
  struct stat info;
  return stat(file.c_str(), &info) == 0;
}

bool Files::Delete(const std::string& file) { return unlink(file.c_str()) == 0; }

bool Files::MakeFolder(const std::string& folder) {
  std::error_code error;
  fs::create_directories(folder, error);
  // Tests `error` and not the result of create_directories, which is also false if the folder
  // already exists.
  if (!error) return true;
  Log::Error(folder + ": can't be made: " + error.message());
  return false;
}

std::vector<std::string> Files::List(const std::string& folder, std::string_view ending) {
  std::vector<std::string> names;
  std::error_code error;
  // If the folder can't be opened, `error` ends the loop at once and the list is empty.
  for (fs::directory_iterator at(folder, error), end; !error && at != end; at.increment(error)) {
    auto name = at->path().filename().string();
    if (name.ends_with(ending)) names.push_back(std::move(name));
  }
  std::ranges::sort(names);
  return names;
}

}  // namespace engine
