#pragma once
#include "Recipe.h"

using Tones = std::vector<int>;  ///< tones in semitones from A4

int Tone(std::string_view text);
double Hz(int tone);

/// Returns the tones of a chord such as "C", "Am", "F#m" or "G7", from its root upwards. "C/E" begins with E.
Tones Chord(const Line& line, const std::string& name);
/// Returns the tone in the octave above `lowest`.
int Over(int lowest, int tone);
/// Moves the chords for a bass: each root is as near as possible to the one before, and never far above `lowest`.
std::vector<Tones> Walk(std::vector<Tones> chords, int lowest);
/// Moves the chord's tones into the octave above `lowest`, so that successive chords lie close together.
Tones Close(const Tones& chord, int lowest);
/// Returns the highest tone of the chord that is at least three semitones below `tone`.
int Below(int tone, const Tones& chord);

/// Keeps only the tones that sound at every `every`-th step, and holds each until the next. Makes a calm voice below a lively tune.
std::vector<std::string> Slowly(const std::vector<std::string>& steps, size_t every);
/// Varies a repeated tune: fills thirds, the jumps of three or four semitones, with a note in between. `every` 2 fills every other
/// one.
std::vector<std::string> Filled(std::vector<std::string> steps, const std::vector<Tones>& chords, int every);
