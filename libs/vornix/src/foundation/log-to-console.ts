import { Logger } from "./logger";

/** Writes the log to the browser's console. On phones, it goes to the crash reporter instead. */
export const logToConsole = () =>
  Logger.setWriter((entry) => {
    if (entry instanceof Error) console.error(entry);
    else console.log(entry);
  });
