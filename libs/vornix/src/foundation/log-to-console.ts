import { Logger } from "./logger";

export const logToConsole = () =>
  Logger.setWriter((entry) => {
    if (entry instanceof Error) console.error(entry);
    else console.log(entry);
  });
