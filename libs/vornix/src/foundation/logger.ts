type WriteLine = (line: string) => void;

let writeLine: WriteLine = () => {};

/**
 * One line for each entry in the crash reporter's log. Callers never wait for it, and it never
 * fails. Never hand it a request or a failure whole: their headers hold the guest's token.
 */
export const Logger = {
  log(value: unknown): void {
    try {
      writeLine(toLine(value));
    } catch {
      // A log that can't be written must not break what it tells about.
    }
  },

  /** The app connects the crash reporter here at its start. */
  setWriter(writer: WriteLine): void {
    writeLine = writer;
  },
};

function toLine(value: unknown): string {
  const text =
    value instanceof Error
      ? `${value.name}: ${value.message}`
      : typeof value === "string"
        ? value
        : (JSON.stringify(value) ?? String(value));
  return text.replace(/\s*\n\s*/g, " ");
}
