/*
 * Plays a device for tests: links, messages and plug-in calls are appended to lists that a test
 * can read, and plug-in results come from what the test has set. A message stays in its list until
 * Answer takes it out and runs its callback.
 */
#include "engine/platform/FakePlatform.h"

#include <stdexcept>

#include "engine/data/Files.h"

namespace engine {

std::string FakePlatform::Folder(const std::string& name) const {
  if (folder.empty()) throw std::logic_error("this test device has no folder for files");
  Files::MakeFolder(folder + "/" + name);
  return folder + "/" + name + "/";
}

void FakePlatform::OpenUrl(const std::string& url) {
  if (MayOpen(url)) openedUrls.push_back(url);
  else Platform::OpenUrl(url);
}

void FakePlatform::ShowMessage(const std::string& title, const std::string& text, const std::vector<std::string>& buttons,
                               std::function<void(int)> done) {
  messages.push_back({title, text, buttons, std::move(done)});
}

std::string FakePlatform::CallPlugin(const std::string& plugin, const std::string& function, const std::vector<std::string>& arguments) {
  pluginCalls.push_back({plugin, function, arguments});
  const auto answer = pluginAnswers.find(function);
  // The function's name alone selects the answer, whatever the plug-in. Without an entry, the
  // result is empty.
  return answer == pluginAnswers.end() ? "" : answer->second;
}

void FakePlatform::Answer(int button) {
  if (messages.empty()) throw std::logic_error("no message waits for an answer");
  const Message message = std::move(messages.front());
  // Removed before the callback runs, so that a callback which shows or answers another message
  // doesn't meet this one again.
  messages.erase(messages.begin());
  if (message.done) message.done(button);
}

}  // namespace engine
