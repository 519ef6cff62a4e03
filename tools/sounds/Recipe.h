#pragma once
#include <map>
#include <string>
#include <string_view>
#include <vector>

/// A value that changes evenly from point to point: "300>900>500" rises from 300 to 900 and then falls to 500.
struct Path {
  std::vector<double> points{0};
  double At(double t) const;  ///< returns the value at `t`, from 0, the beginning, to 1, the end
};

/// Returns the frequency in Hz of a note such as "A4" or "F#3", or of a number.
double Pitch(std::string_view text, double semitones = 0);

/// One line of a recipe: a word, its value, and pairs of names and values. After a colon there are steps.
struct Line {
  int number = 0;
  bool isHead = false;  ///< true if the line isn't indented
  std::string word, value;
  std::map<std::string, std::string, std::less<>> options;
  std::vector<std::string> steps;

  double Number(std::string_view name, double fallback) const;
  Path Values(std::string_view name, double fallback) const;
  Path Pitches(double semitones = 0) const;
  [[noreturn]] void Complain(const std::string& what) const;
};

/// A first line, and the indented lines below it.
struct Recipe {
  Line head;
  std::vector<Line> lines;
};
std::vector<Recipe> ReadRecipes(const std::string& file);
