/*
 * Lets a test play the browser's part in the conversation with the game. `Use` installs a factory,
 * so the game creates and owns the object, while tests reach it through the static `last`.
 * Messages queued with `Say` are received one at a time in their order, and what the game sends is
 * gathered for `TakeTold`, even after the page has closed.
 */
#pragma once
#include <deque>
#include <string>
#include <vector>

#include "engine/drawing/Picture.h"
#include "engine/web/WebPageHost.h"

/// Replaces the program that shows web pages. It sends the messages that a test gives it.
struct FakeBrowser : engine::WebPageHost {
  using Words = std::vector<std::string>;
  static inline FakeBrowser* last = nullptr;  ///< null while no page is open
  static inline std::vector<std::string> told;
  std::deque<Words> says;
  Words size;
  bool gone = false;

  static void Use(bool tellsItsName = true) {
    told.clear();
    // Must be set before a page is opened, since the constructor reads it.
    namesItself = tellsItsName;
    engine::WebPageHost::Use([] { return std::unique_ptr<engine::WebPageHost>(new FakeBrowser); });
  }
  static std::vector<std::string> TakeTold() { return std::exchange(told, {}); }
  static void Say(Words words) { if (last) last->says.push_back(std::move(words)); }

  FakeBrowser() {
    last = this;
    if (namesItself) says.push_back({"agent", "Browser/1"});
  }
  // If a newer page has already replaced this one, `last` must keep pointing to it.
  ~FakeBrowser() override { if (last == this) last = nullptr; }
  void Send(const Words& words) override {
    std::string line;
    for (auto& word : words) line += (line.empty() ? "" : " ") + word;
    // Sizes are kept apart, and only the latest one, so they don't appear among the told messages.
    if (words[0] != "size") told.push_back(line);
    else size = words;
  }
  std::optional<Words> Receive() override {
    if (says.empty()) return std::nullopt;
    auto words = says.front();
    says.pop_front();
    return words;
  }
  bool IsGone() const override { return gone; }
  engine::Pixels Frame() override { return {}; }

 private:
  static inline bool namesItself = true;
};
