import { Logger } from "vornix/foundation/logger";
import type { CrashReporter } from "../device/reporting";

const levels = ["debug", "error", "info", "log", "trace", "warn"] as const;

/**
 * Sends what the app and its packages log to the crash reporter instead of the console: a phone
 * in a guest's hand has nobody who reads a console.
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
    // It refers to itself.
    return line;
  }
}
