/*
 * Reads recipe text into heads with indented lines below them, and turns the words of a line into
 * numbers and pitches. ReadRecipes stores values and options as plain strings; Number, Values and
 * Pitches convert them when a caller asks, so a malformed number is reported only then, by an
 * exception from Complain that carries the line number.
 */
#include "Recipe.h"

#include <algorithm>
#include <cmath>
#include <fstream>
#include <sstream>
#include <stdexcept>

namespace {
std::vector<std::string> Split(std::string_view text, char at) {
  std::vector<std::string> parts;
  std::stringstream in{std::string(text)};
  for (std::string part; std::getline(in, part, at);) parts.push_back(part);
  return parts;
}

double ToNumber(const std::string& text) {
  size_t used = 0;
  double value = 0;
  try { value = std::stod(text, &used); } catch (const std::exception&) {}
  // stod stops at the first character it can't use: "12x" gives used = 2 of 3 and is refused, not
  // taken as 12.
  if (used == 0 || used != text.size()) throw std::runtime_error("\"" + text + "\" is not a number");
  return value;
}
}  // namespace

double Path::At(double t) const {
  // Needs at least one point. With points 0, 10, 30 and t = 0.75, place is 1.5, which gives 10 +
  // 20 * 0.5 = 20.
  const double place = std::clamp(t, 0.0, 1.0) * static_cast<double>(points.size() - 1);
  const auto i = std::min(static_cast<size_t>(place), points.size() - 1), next = std::min(i + 1, points.size() - 1);
  return points[i] + (points[next] - points[i]) * (place - static_cast<double>(i));
}

double Pitch(std::string_view text, double semitones) {
  double note = 0;
  if (!text.empty() && text[0] >= 'A' && text[0] <= 'G') {
    static constexpr int above[] = {9, 11, 0, 2, 4, 5, 7};  // semitones from C to A, B, C … G
    const bool sharp = text.size() > 1 && text[1] == '#', flat = text.size() > 1 && text[1] == 'b';
    const double octave = ToNumber(std::string(text.substr(1 + (sharp || flat))));
    // C4 gives 0 + 48 - 57 = -9, so about 261.6 Hz.
    note = above[text[0] - 'A'] + sharp - flat + 12 * octave - 57;  // semitones from A4
    return 440 * std::exp2((note + semitones) / 12);
  }
  return ToNumber(std::string(text)) * std::exp2(semitones / 12);
}

void Line::Complain(const std::string& what) const {
  throw std::runtime_error("line " + std::to_string(number) + ": " + what);
}

double Line::Number(std::string_view name, double fallback) const { return Values(name, fallback).points[0]; }

Path Line::Values(std::string_view name, double fallback) const {
  const auto at = options.find(name);
  // An absent option becomes a path of one point, so Number can take the first in either case.
  if (at == options.end()) return {{fallback}};
  Path path{{}};
  try {
    for (auto& p : Split(at->second, '>')) path.points.push_back(ToNumber(p));
  } catch (const std::exception& e) { Complain(std::string(name) + ": " + e.what()); }
  return path;
}

Path Line::Pitches(double semitones) const {
  Path path{{}};
  try {
    for (auto& p : Split(value, '>')) path.points.push_back(Pitch(p, semitones));
  } catch (const std::exception& e) { Complain(e.what()); }
  // An empty value splits into no parts. This stands outside the try, or the catch would add the
  // line number a second time.
  if (path.points.empty()) Complain(word + " needs a pitch");
  return path;
}

std::vector<Recipe> ReadRecipes(const std::string& file) {
  std::ifstream in(file);
  if (!in) throw std::runtime_error("can't be read");
  std::vector<Recipe> recipes;
  std::string text;
  for (int number = 1; std::getline(in, text); ++number) {
    // A cleared line has no word and no colon, so it is skipped below like a blank one, but still
    // counted.
    if (text.starts_with('#')) text.clear();
    // A comment needs a space before its #, as F#4 is a note.
    if (const auto comment = text.find(" #"); comment != text.npos) text.resize(comment);
    Line line;
    line.number = number;
    line.isHead = !text.starts_with(' ');
    const auto colon = text.find(':');
    std::stringstream words(text.substr(0, colon));
    const bool goesOn = !(words >> line.word);  // a line ": ..." adds steps to the line before
    if (goesOn && colon == text.npos) continue;
    words >> line.value;
    for (std::string name, value; words >> name; line.options[name] = value)
      if (!(words >> value)) line.Complain(name + " has no value");
    if (colon != text.npos) {
      std::stringstream steps(text.substr(colon + 1));
      for (std::string step; steps >> step;) if (step != "|") line.steps.push_back(step);
    }
    // Tested before isHead, because a line with its colon in the first column counts as a head
    // too. The steps go to the last line below the current head, not to the head itself.
    if (goesOn) {
      if (recipes.empty() || recipes.back().lines.empty()) line.Complain("there is no line to go on with");
      auto& before = recipes.back().lines.back().steps;
      before.insert(before.end(), line.steps.begin(), line.steps.end());
    } else if (line.isHead) recipes.push_back({line, {}});
    else if (recipes.empty()) line.Complain("belongs to no recipe");
    else recipes.back().lines.push_back(line);
  }
  return recipes;
}
