/*
 * Takes and writes short text files in this app's folder below XDG_RUNTIME_DIR. Take consumes a
 * file: it returns the text and deletes the file. Without the folder, Take returns an empty text
 * and WriteFile does nothing.
 */
#include <fcntl.h>
#include <sys/stat.h>
#include <unistd.h>

#include <cstdlib>

#include "QXBase/testmode/QXTestModeConnector.h"
#include "engine/data/Files.h"
#include "engine/platform/Platform.h"

namespace QX::Base {
namespace {

constexpr size_t LongestAction = 200;

/// Returns this app's folder in the user's run-time folder. Empty if the system has no such folder.
std::string Folder() {
  const char* runTime = std::getenv("XDG_RUNTIME_DIR");
  return runTime && *runTime ? std::string(runTime) + "/" + Platform::Current().AppId() : "";
}

}  // namespace

std::string CompanionFiles::Take(const std::string& name) {
  const std::string folder = Folder(), path = folder + "/" + name;
  if (folder.empty()) return "";
  // O_NOFOLLOW refuses a symbolic link as the last part of the path. O_NONBLOCK keeps the call
  // from waiting for a writer if the path is a pipe.
  const int file = open(path.c_str(), O_RDONLY | O_NOFOLLOW | O_NONBLOCK | O_CLOEXEC);
  if (file < 0) return "";
  struct stat about {};
  std::string text(LongestAction, '\0');
  // Examines the opened file, not the path, so the answer holds for the very file that is read.
  const bool isOwn = fstat(file, &about) == 0 && S_ISREG(about.st_mode) && about.st_uid == getuid() && !(about.st_mode & (S_IWGRP | S_IWOTH));
  const ssize_t length = isOwn ? read(file, text.data(), text.size()) : 0;
  close(file);
  if (isOwn) unlink(path.c_str());
  // Cuts the buffer to what was read. A failed read gives -1 and thus an empty text.
  text.resize(length > 0 ? static_cast<size_t>(length) : 0);
  while (text.ends_with('\n')) text.pop_back();
  return text;
}

void CompanionFiles::WriteFile(const std::string& name, const std::string& text) {
  const std::string folder = Folder();
  if (folder.empty()) return;
  Files::MakeFolder(folder);
  Files::Write(folder + "/" + name, text);
}

}  // namespace QX::Base
