type Write = (entry: string | Error) => void;

let write: Write = () => {};

/**
 * Writes to the log, which goes to the crash reporter on phones and to the console in browsers.
 * Errors are reported as errors, anything else as a line. Never throws.
 */
export const Logger = {
  log(value: unknown): void {
    try {
      write(value instanceof Error ? bareError(value) : toLine(value));
    } catch {
      // Logging must not break the code that calls it.
    }
  },

  /** Called at the app's start to connect the crash reporter. */
  setWriter(writer: Write): void {
    write = writer;
  },
};

/** Fields of request errors that may contain tokens, passwords or card data. */
const secretFields = ["config", "request", "headers"];

const bareError = ({ name, message, stack }: Error) =>
  Object.assign(new Error(message), { name, stack });

function toLine(value: unknown): string {
  const withoutSecrets = (field: string, inner: unknown) =>
    secretFields.includes(field) ? undefined : inner;
  const text =
    typeof value === "string" ? value : (JSON.stringify(value, withoutSecrets) ?? String(value));
  return text.replace(/\s*\n\s*/g, " ");
}
