#pragma once
#include <map>
#include <string>
#include <string_view>
#include <vector>

/// A value that moves through evenly spaced points: "300>900>500" goes up and half way down again.
struct Path {
  std::vector<double> points{0};
  double At(double t) const;  ///< 0 to 1
};

/// "A4", "F#3" or a number of Hz.
double Pitch(std::string_view text, double semitones = 0);

/// One line of a recipe: a word, its first value, and pairs of names and values. What follows a colon are steps.
struct Line {
  int number = 0;
  bool isHead = false;  ///< not indented
  std::string word, value;
  std::map<std::string, std::string, std::less<>> options;
  std::vector<std::string> steps;

  double Number(std::string_view name, double fallback) const;
  Path Values(std::string_view name, double fallback) const;
  Path Pitches(double semitones = 0) const;
  [[noreturn]] void Complain(const std::string& what) const;
};

/// A head line with the indented ones below it.
struct Recipe {
  Line head;
  std::vector<Line> lines;
};
std::vector<Recipe> ReadRecipes(const std::string& file);
