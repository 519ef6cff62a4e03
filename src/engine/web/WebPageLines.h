#pragma once
#include <string>
#include <string_view>
#include <vector>

namespace engine {

/// The format in which the game and the program that shows web pages talk. A line consists of words with spaces between them.
/// Within a word, spaces, line ends and "%" are written as %XX.
struct WebPageLine {
  static std::string Write(const std::vector<std::string>& words) {
    std::string line;
    for (auto& word : words) {
      if (!line.empty()) line += ' ';
      for (const unsigned char c : word)
        if (c > ' ' && c != '%' && c != 0x7f) line += static_cast<char>(c);
        else line += '%', line += "0123456789ABCDEF"[c >> 4], line += "0123456789ABCDEF"[c & 15];
    }
    return line;
  }
  static std::vector<std::string> Read(std::string_view line) {
    while (line.ends_with('\n') || line.ends_with('\r')) line.remove_suffix(1);
    std::vector<std::string> words(1);
    const auto digit = [](char c) { return c >= '0' && c <= '9' ? c - '0' : c >= 'A' && c <= 'F' ? c - 'A' + 10 : 0; };
    for (size_t i = 0; i < line.size(); ++i)
      if (line[i] == ' ') words.emplace_back();
      else if (line[i] == '%' && i + 2 < line.size()) words.back() += static_cast<char>(digit(line[i + 1]) * 16 + digit(line[i + 2])), i += 2;
      else words.back() += line[i];
    return words;
  }
};

/// Memory that the game shares with the program that shows web pages. Contains the page as last drawn: RGBA, top row first.
struct WebPageFrame {
  static constexpr int MostPixels = 4096;                  ///< largest width and height
  static constexpr long MostInAll = MostPixels * 2304l;   ///< largest number of pixels in all
  int width, height;
  unsigned char pixels[1];
};

}  // namespace engine
