#pragma once
#include <string>
#include <vector>

constexpr int Rate = 48000;

/// Two channels that notes are added to. A loop takes what rings over its end to its beginning.
class Mix {
 public:
  explicit Mix(double seconds, bool loops) : left(Frames(seconds)), right(Frames(seconds)), loops(loops) {}
  static size_t Frames(double seconds) { return static_cast<size_t>(seconds * Rate + 0.5); }
  void Add(size_t frame, double value, double pan) {
    if (loops) frame %= left.size();
    if (frame >= left.size()) return;
    left[frame] += value * (1 - pan);
    right[frame] += value * (1 + pan);
  }
  /// The echoes of a small room; `amount` 0 to 1.
  void AddRoom(double amount);
  /// As loud as it is heard, not as high as its tops; those stay below -3 dB.
  void SetLoudness(double decibels);
  void TrimEnds();
  void Save(const std::string& file, bool stereo) const;

 private:
  double Loudness() const;
  std::vector<double> left, right;
  bool loops;
};
