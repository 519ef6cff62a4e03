#pragma once
#include "Recipe.h"

using Tones = std::vector<int>;  ///< semitones from A4

int Tone(std::string_view text);
double Hz(int tone);

/// The tones of "C", "Am", "F#m" or "G7", from the root upwards; of "C/E" from its E.
Tones Chord(const Line& line, const std::string& name);
/// A tone in the octave above `lowest`.
int Over(int lowest, int tone);
/// The same chords for a bass: each root by the shortest way from the one before, never far above `lowest`.
std::vector<Tones> Walk(std::vector<Tones> chords, int lowest);
/// The same tones, each in the octave above `lowest`: so the chords of a row lie close together.
Tones Close(const Tones& chord, int lowest);
/// The tone of the chord that sounds well below a tune's.
int Below(int tone, const Tones& chord);

/// Only what is heard at every so-many-th step, held until the next: a calm voice under a lively tune.
std::vector<std::string> Slowly(const std::vector<std::string>& steps, size_t every);
/// The tune with the notes between put into its thirds: a repeat that isn't quite the same. 2 fills every other one.
std::vector<std::string> Filled(std::vector<std::string> steps, const std::vector<Tones>& chords, int every);
