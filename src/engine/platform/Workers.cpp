/*
 * Forks a process for each job and collects the results through files, as the processes share no
 * memory. Each job gets a numbered folder inside a temporary one, and `Work` leaves its report
 * there. When a process has ended, the parent reads that report into the job's slot, so the order
 * of the results doesn't depend on which job ends first.
 */
#include "engine/platform/Workers.h"

#include <stdlib.h>
#include <sys/wait.h>
#include <unistd.h>

#include <algorithm>
#include <cerrno>
#include <cstdio>
#include <filesystem>
#include <iterator>
#include <map>
#include <stdexcept>
#include <thread>

#include "engine/data/Files.h"
#include "engine/data/Log.h"

namespace engine {
namespace {

constexpr const char* ReportName = "/report.txt";

/// Runs a job in the new process, and then ends the process.
[[noreturn]] void Work(const Workers::Job& job, const std::string& folder) {
  std::string report;
  Log::SetFile("");  // the log is only for the parent process
  try {
    for (auto& line : job.work(folder + "/")) report += line + '\0';
  } catch (...) {
    // An exception counts as a result: the process still ends with 0, so `Run` doesn't add its
    // line about a crash.
    report += job.name + ": " + Log::Caught() + '\0';
  }
  const bool written = Files::Write(folder + ReportName, report);
  std::fflush(nullptr);
  _exit(written ? 0 : 1);  // doesn't run the clean-up code of the parent process
}

// A zero character ends each line, so a line may itself contain line breaks. "a\0b\0" gives "a"
// and "b"; a missing file gives no lines.
std::vector<std::string> ReadReport(const std::string& folder) {
  std::vector<std::string> lines;
  const std::string report = Files::Read(folder + ReportName).value_or("");
  for (size_t at = 0, end; (end = report.find('\0', at)) != report.npos; at = end + 1) lines.push_back(report.substr(at, end - at));
  return lines;
}

}  // namespace

std::vector<std::string> Workers::Run(const std::vector<Job>& jobs) {
  std::string folder = (std::filesystem::temp_directory_path() / "vesk-work-XXXXXX").string();
  if (!mkdtemp(folder.data())) throw std::runtime_error("can't make the folder " + folder);
  std::vector<std::vector<std::string>> reports(jobs.size());
  std::map<pid_t, size_t> running;
  const auto waitForOne = [&] {
    int status = 0;
    // Waits only for these processes, as the program may have other children.
    for (auto at = running.begin();; std::this_thread::sleep_for(std::chrono::milliseconds(2)), at = running.begin()) {
      while (at != running.end() && waitpid(at->first, &status, WNOHANG) == 0) ++at;
      // All are still running: sleeps 2 ms and starts again with the first.
      if (at == running.end()) continue;
      const size_t job = at->second;
      reports[job] = ReadReport(folder + "/" + std::to_string(job));
      if (status != 0) reports[job].push_back(jobs[job].name + ": the process for this job has crashed, or couldn't write its results");
      running.erase(at);
      return;
    }
  };
  // Otherwise each child would inherit the text still in the buffers and print it again.
  std::fflush(nullptr);
  // `hardware_concurrency` may return 0, and then no job could ever start.
  const size_t most = std::max(1u, std::thread::hardware_concurrency());
  for (size_t i = 0; i < jobs.size(); ++i) {
    if (running.size() == most) waitForOne();
    const std::string own = folder + "/" + std::to_string(i);
    std::filesystem::create_directory(own);
    const pid_t child = fork();
    if (child == 0) Work(jobs[i], own);
    if (child > 0) running[child] = i;
    else reports[i].push_back(jobs[i].name + ": can't start a process for this job");
  }
  while (!running.empty()) waitForOne();
  std::error_code ignored;
  std::filesystem::remove_all(folder, ignored);
  std::vector<std::string> all;
  for (auto& report : reports) std::ranges::move(report, std::back_inserter(all));
  return all;
}

}  // namespace engine
