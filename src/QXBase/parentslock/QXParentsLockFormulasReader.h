#pragma once
#include <memory>
#include <optional>
#include <string>
#include <vector>

#include "common/Prelude.h"

namespace QX::Base {

/// An arithmetic question such as "6x7".
class QXParentsLockFormulaBase {
 public:
  virtual ~QXParentsLockFormulaBase() = default;
  int Num1 = 0, Num2 = 0;
  bool IsValidFormula = false;
  virtual std::string Operator() const = 0;
  virtual int GetResult() const = 0;
  void SetNumbers(int first, int second) { Num1 = first, Num2 = second; }

 protected:
  void Read(const std::string& cell);
};
class QXParentsLockMultiplyFormula : public QXParentsLockFormulaBase {
 public:
  explicit QXParentsLockMultiplyFormula(const std::string& cell) { Read(cell); }
  std::string Operator() const override { return "x"; }
  int GetResult() const override { return static_cast<int>(static_cast<unsigned>(Num1) * static_cast<unsigned>(Num2)); }
};
class QXParentsLockDivisionFormula : public QXParentsLockFormulaBase {
 public:
  explicit QXParentsLockDivisionFormula(const std::string& cell);
  std::string Operator() const override { return "÷"; }
  int GetResult() const override { return Num2 == -1 ? static_cast<int>(0u - static_cast<unsigned>(Num1)) : Num1 / Num2; }
};

/// One line of a CSV file, split into cells.
struct CsvRow : std::vector<std::string> {
  std::string LineText;
};
/// Reads a CSV file line by line, up to the first empty line. Cells may be in double quotes.
class CsvFileReader {
 public:
  explicit CsvFileReader(std::string csv) : Csv(std::move(csv)) {}
  const std::string Csv;
  bool ReadRow(CsvRow& row);

 private:
  std::optional<std::string> ReadLine();
  size_t at = 0;
};

/// Reads the arithmetic questions from assets/texts/ParentsLockFormulas/Formulas.csv.
class QXParentsLockFormulasReader {
 public:
  using Formula = std::shared_ptr<QXParentsLockFormulaBase>;
  static constexpr const char* csvConfigPath = "ParentsLockFormulas/Formulas";
  Formula GetRandomFormula();  ///< null if there are no questions
  const std::vector<Formula>& GetCSVData();
  static Formula GetFormula(const std::string& cell);  ///< null if the cell contains neither "x" nor "÷"

 private:
  std::vector<Formula> formulas;
};

}  // namespace QX::Base
