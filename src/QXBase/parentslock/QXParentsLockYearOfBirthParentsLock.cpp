/*
 * Checks that a grown-up is at the screen by asking for a year of birth. The lock passes each
 * digit to its input field, which on the fourth digit judges the year by the age it gives. A good
 * year closes the lock with true; a wrong one costs a try, and the field is emptied after the
 * failure animation. HandleOnShow sets the number of tries, so it has to run before digits arrive.
 */
#include "QXBase/parentslock/QXParentsLockYearOfBirthParentsLock.h"

#include <algorithm>
#include <cstdlib>
#include <ctime>
#include <iterator>

#include "engine/objects/Description.h"
#include "engine/ui/Elements.h"

namespace QX::Base {

using Input4 = QXParentsLockYearOfBirthNumInput;
using Lock = QXParentsLockYearOfBirthParentsLock;

// __DATE__ has the form "Mmm dd yyyy". The size of the literal counts its closing null, so it is 7
// and also skips the space before the year.
int Input4::CompilationYear() { return std::atoi(__DATE__ + std::size("Mmm dd")); }

void Input4::Describe(Description& d) {
  Component::Describe(d);
  d("numTexts", numTexts);
}

Input4::Result Input4::AddNumber(int digit) {
  if (digitCount < COUNT) {
    nums[digitCount] = digit;
    numTexts.at(digitCount++)->text = std::to_string(digit);
  }
  return {digitCount == COUNT, CheckResult()};
}

void Input4::DeleteNumber() {
  if (IsEmpty()) return;
  nums[--digitCount].reset();
  numTexts.at(digitCount)->text.clear();
}
void Input4::Clear() { while (!IsEmpty()) DeleteNumber(); }

bool Input4::IsGrownUp(int yearOfBirth, int yearByClock) {
  // The device's clock may be wrong: at 1970, most parents would fail, and at 2099, children would pass. So the current year counts
  // as at least 2025, and at most five years after the program was compiled.
  constexpr int earliest = 2025;
  static const int latest = std::max(CompilationYear(), earliest) + 5;
  // Months are ignored. With 2025 as the current year, 2011 gives 14 and passes, while 2012 gives
  // 13 and fails.
  const int age = std::clamp(yearByClock, earliest, latest) - yearOfBirth;
  return age >= MIN_PARENT_AGE && age <= MAX_PARENT_AGE;
}

bool Input4::CheckResult() const {
  if (digitCount < COUNT) return false;
  int year = 0;
  // The digits 1, 9, 8, 5 build up as 1, 19, 198, 1985.
  for (auto& digit : nums) year = year * 10 + digit.value_or(0);
  const std::time_t now = std::time(nullptr);
  std::tm local{};
  localtime_r(&now, &local);
  return IsGrownUp(year, local.tm_year + 1900);
}

void Lock::Describe(Description& d) {
  QXParentsLockBase::Describe(d);
  d("wrontTime", wrontTime)("numInput", numInput);
}

void Lock::HandleOnShow() {
  QXParentsLockBase::HandleOnShow();
  numInput->Clear();
  remainingTries = wrontTime;
}

void Lock::AddNumber(int digit) {
  if (!IsInteractable()) return;
  const auto result = numInput->AddNumber(digit);
  if (!result.IsFull) return;
  if (result.IsCorrect) return Close(true);
  --remainingTries;
  // The wrong year stays visible until this callback runs.
  DoFailedAnimation([this] {
    if (remainingTries <= 0) return Close(false);
    numInput->Clear();
  });
}

void Lock::DeleteNumber() { if (IsInteractable()) numInput->DeleteNumber(); }

void Lock::HandleOnPressAndroidBackButton() {
  if (!IsInteractable()) return;
  if (numInput->IsEmpty()) ForceClose();
  else numInput->DeleteNumber();
}

}  // namespace QX::Base
