#pragma once
#include <string>
#include <vector>

constexpr int Rate = 48000;

/// Two channels to which notes are added. In a loop, sound that goes on after the end is added at the beginning.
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
  /// Adds another mix, which begins at the second `at`. In a loop, times below 0 are at its end; otherwise, they are left out.
  void Add(const Mix& other, double gain, double at);
  /// Adds the echoes of a small room. `amount` is 0 to 1.
  void AddRoom(double amount);
  /// Makes the sound dull, as if through a wall or from far away: frequencies above `hz` become quiet. 0 changes nothing.
  void Muffle(double hz);
  /// Adds overtones to low sounds, because small loudspeakers play almost nothing below 400 Hz. Listeners recognise the pitch from
  /// the overtones. Returns false if the sound needs none.
  bool AddOvertones();
  void MakeMono();
  /// Sets the perceived loudness. Peaks stay below -3 dB, so a sound with high peaks can become quieter than asked.
  void SetLoudness(double decibels, double seconds = 0.4);
  /// Returns the loudness of the loudest passage of this length.
  double Loudness(double seconds = 0.4) const;
  double Seconds() const { return static_cast<double>(left.size()) / Rate; }
  void TrimEnds();
  /// Removes frequencies above 15 kHz, so that long music needs less space. Must be the last change before saving.
  void LowerRate();
  /// Saves an Ogg file, or a Flac file if the sound is short. Flac opens four times as fast, which matters in places with a hundred
  /// sounds.
  void Save(const std::string& name, bool stereo, double quality) const;

 private:
  static std::vector<double> TwoThirds(const std::vector<double>& in);
  std::vector<double> left, right;
  int rate = Rate;
  bool loops;
};
