#pragma once
#include <string>
#include <vector>

constexpr int Rate = 48000;

/// Two channels that notes are added to. A loop takes what rings over its end to its beginning.
class Mix {
 public:
  explicit Mix(double seconds, bool loops) : left(Frames(seconds)), right(Frames(seconds)), loops(loops) {}
  static size_t Frames(double seconds) { return static_cast<size_t>(seconds * Rate + 0.5); }
  void Add(size_t frame, double value, double pan) { Add(frame, value, value, pan); }
  void Add(size_t frame, double toLeft, double toRight, double pan) {
    if (loops) frame %= left.size();
    if (frame >= left.size()) return;
    left[frame] += toLeft * (1 - pan);
    right[frame] += toRight * (1 + pan);
  }
  /// `at` seconds; below 0 is before the beginning, which in a loop is its end.
  void Add(const Mix& other, double gain, double at);
  /// The echoes of a small room; `amount` 0 to 1.
  void AddRoom(double amount);
  /// As through a wall or from afar: little is left above so many Hz. 0 changes nothing.
  void Muffle(double hz);
  /// Small loudspeakers give next to nothing below 400 Hz. What is only heard there gets overtones that tell its pitch.
  bool AddOvertones();  ///< false when it needs none
  void MakeMono();
  /// As loud as it is heard, not as high as its tops; those stay below -3 dB.
  void SetLoudness(double decibels, double seconds = 0.4);
  /// Of the loudest stretch of so many seconds.
  double Loudness(double seconds = 0.4) const;
  double Seconds() const { return static_cast<double>(left.size()) / Rate; }
  void TrimEnds();
  /// The last thing before saving: without what is above 15 kHz, long music takes less room.
  void LowerRate();
  /// As Ogg, or as Flac if it is short: that is opened four times as fast, which counts where a place has a hundred.
  void Save(const std::string& name, bool stereo, double quality) const;

 private:
  static std::vector<double> TwoThirds(const std::vector<double>& in);
  std::vector<double> left, right;
  int rate = Rate;
  bool loops;
};
