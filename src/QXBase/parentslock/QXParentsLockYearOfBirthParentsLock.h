#pragma once
#include <array>
#include <optional>

#include "QXBase/parentslock/QXParentsLockBase.h"

namespace engine { class Label; }

namespace QX::Base {

/// An input field for a year of four digits.
class QXParentsLockYearOfBirthNumInput : public Component {
  DESCRIBED(QXParentsLockYearOfBirthNumInput, Component, "QX.Base.ParentsLock.QXParentsLockYearOfBirthNumInput")
 public:
  static constexpr int COUNT = 4, MIN_PARENT_AGE = 14, MAX_PARENT_AGE = 100;
  struct Result { bool IsFull = false, IsCorrect = false; };
  std::vector<Ref<Label>> numTexts;
  bool IsEmpty() const { return digitCount == 0; }
  Result AddNumber(int digit);
  void DeleteNumber();
  void Clear();
  bool CheckResult() const;
  static bool IsGrownUp(int yearOfBirth, int yearByClock);
  static int CompilationYear();  ///< the year in which this program was compiled

 private:
  int digitCount = 0;
  std::array<std::optional<int>, COUNT> nums;
};

/// A parents' lock that asks for the year in which the grown-up was born.
class QXParentsLockYearOfBirthParentsLock : public QXParentsLockBase {
  DESCRIBED(QXParentsLockYearOfBirthParentsLock, QXParentsLockBase, "QX.Base.ParentsLock.QXParentsLockYearOfBirthParentsLock")
 public:
  int wrontTime = 5;  ///< the lock closes after this number of wrong years
  Ref<QXParentsLockYearOfBirthNumInput> numInput;
  void AddNumber(int digit) override;
  void DeleteNumber() override;

 protected:
  std::unique_ptr<QXParentsLockAnalyticsBase> HandleOnInitialize() override { return std::make_unique<QXParentsLockAnalyticsGlobal>(); }
  void HandleOnShow() override;
  void HandleOnPressAndroidBackButton() override;

 private:
  int remainingTries = 0;
};

}  // namespace QX::Base
