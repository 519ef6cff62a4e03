/*
 * Turns a CSV text into arithmetic questions and picks one at random. Rows are split into cells,
 * the sign in a cell selects the kind of formula, and the formula's constructor parses the numbers
 * and sets IsValidFormula. Cells that fail are logged and left out of the list, which is kept for
 * later calls.
 */
#include "QXBase/parentslock/QXParentsLockFormulasReader.h"

#include "common/logging/QXLogger.h"
#include "engine/data/Asset.h"
#include "engine/data/Numbers.h"
#include "engine/math/Random.h"

namespace QX::Base {
namespace {

std::optional<int> WholeNumber(std::string_view text) {
  constexpr const char* blanks = " \t\r\n\v\f";
  const size_t first = text.find_first_not_of(blanks);
  if (first == text.npos) return std::nullopt;
  text = text.substr(first, text.find_last_not_of(blanks) + 1 - first);
  // "+7" becomes "7", but "+-7" keeps its plus so that it isn't turned into -7.
  if (text.starts_with('+') && text.size() > 1 && text[1] != '-') text.remove_prefix(1);
  return engine::Numbers::Read<int>(text);
}

}  // namespace

// Splits the cell at the sign and drops empty pieces: "6x7" gives 6 and 7, while "6x7x8" gives
// three pieces and stays invalid. Must be called from a derived constructor, since Operator is
// pure virtual in the base.
void QXParentsLockFormulaBase::Read(const std::string& cell) {
  const std::string sign = Operator();
  std::vector<std::string> pieces;
  for (size_t from = 0; from <= cell.size();) {
    const size_t end = std::min(cell.find(sign, from), cell.size());
    if (end > from) pieces.push_back(cell.substr(from, end - from));
    from = end + sign.size();
  }
  if (pieces.size() != 2) return;
  const auto first = WholeNumber(pieces[0]), second = WholeNumber(pieces[1]);
  if (!first || !second) return;
  SetNumbers(*first, *second);
  IsValidFormula = true;
}

QXParentsLockDivisionFormula::QXParentsLockDivisionFormula(const std::string& cell) {
  Read(cell);
  // Dividing by zero must never reach GetResult.
  if (Num2 == 0) IsValidFormula = false;
}

std::optional<std::string> CsvFileReader::ReadLine() {
  if (at >= Csv.size()) return std::nullopt;
  const size_t end = std::min(Csv.find_first_of("\r\n", at), Csv.size());
  std::string line = Csv.substr(at, end - at);
  // "\r\n" counts as one break; otherwise an empty line would seem to follow and end the reading.
  at = end + (Csv.compare(end, 2, "\r\n") == 0 ? 2 : 1);
  return line;
}

bool CsvFileReader::ReadRow(CsvRow& row) {
  const auto read = ReadLine();
  row.LineText = read.value_or("");
  if (row.LineText.empty()) return false;
  const std::string& line = row.LineText;
  row.clear();
  // Each pass ends on a comma, which the loop then skips. "a,,b" gives an empty middle cell, but
  // "a,b," gives just two cells.
  for (size_t pos = 0; pos < line.size(); ++pos) {
    std::string cell;
    if (line[pos] == '"') {
      for (++pos; pos < line.size(); ++pos) {
        if (line[pos] == '"' && (pos + 1 >= line.size() || line[pos + 1] != '"')) break;
        if (line[pos] == '"') ++pos;  // two quotes stand for one
        cell += line[pos];
      }
      // Text between the closing quote and the next comma is dropped.
      pos = std::min(line.find(',', pos), line.size());
    } else {
      const size_t end = std::min(line.find(',', pos), line.size());
      cell = line.substr(pos, end - pos);
      pos = end;
    }
    row.push_back(std::move(cell));
  }
  return true;
}

using Reader = QXParentsLockFormulasReader;

Reader::Formula Reader::GetFormula(const std::string& cell) {
  if (cell.find("÷") != cell.npos) return std::make_shared<QXParentsLockDivisionFormula>(cell);
  if (cell.find('x') != cell.npos) return std::make_shared<QXParentsLockMultiplyFormula>(cell);
  return nullptr;
}

const std::vector<Reader::Formula>& Reader::GetCSVData() {
  // Loads while the list is empty, so a table without valid formulas is read again at the next
  // call.
  const auto table = formulas.empty() ? Resources::Load<TextAsset>(csvConfigPath) : nullptr;
  if (!table) return formulas;
  CsvFileReader csv(table->text);
  for (CsvRow row; csv.ReadRow(row);)
    for (auto& cell : row) {
      const Formula formula = GetFormula(cell);
      if (formula && formula->IsValidFormula) formulas.push_back(formula);
      else QXLogger::LogError("QX.Base.ParentsLock.Core.QXParentsLockFormulasReader", "This formula " + cell + " has format error!");
    }
  return formulas;
}

Reader::Formula Reader::GetRandomFormula() {
  const auto& all = GetCSVData();
  // Relies on Range leaving out its upper bound: 5 formulas need an index from 0 to 4.
  return all.empty() ? nullptr : all[Random::Range(0, static_cast<int>(all.size()))];
}

}  // namespace QX::Base
