import { Logger } from "./logger";

/** For browsers, where developers read the console. Phones send it to the crash reporter. */
export const logToConsole = () =>
  Logger.setWriter((entry) => {
    if (entry instanceof Error) console.error(entry);
    else console.log(entry);
  });
