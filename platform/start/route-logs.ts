import { Logger } from "vornix/foundation/logger";
import type { CrashReporter } from "../device/reporting";

const levels = ["debug", "error", "info", "log", "trace", "warn"] as const;

/**
 * Redirects console output to the crash reporter, because nobody can read the console of a guest's
 * phone.
 */
export function routeLogs(reporter: CrashReporter) {
  for (const level of levels) {
    console[level] = (message?: unknown, ...further: unknown[]) => {
      if (message instanceof Error) reporter.recordError(message);
      else if (message) reporter.log(toLine(level, message, further));
    };
  }
  Logger.setWriter((entry) => console.log(entry));
}

function toLine(level: string, message: unknown, further: unknown[]) {
  const line = `${level.toUpperCase()}:${message}`;
  try {
    return `${line}:${JSON.stringify([further])}`;
  } catch {
    // The values can't be converted to JSON.
    return line;
  }
}
