#pragma once
#include <string>

namespace engine {

/// Which games of the family stand open on the desktop, as opposed to those that made room for another one. Who made
/// room comes back when the last open one is gone, however that ended: nobody else would bring it back.
class OpenGames {
 public:
  /// Counts as open from here on.
  explicit OpenGames(const std::string& sharedFolder);
  OpenGames(const OpenGames&) = delete;
  ~OpenGames();
  void Join();
  void Leave();
  bool IsLast();  ///< after Leave: nobody else is open, so that this one joined again

 private:
  int lock = -1;      // shared by all that are open
  bool open = false;
};

}  // namespace engine
