type Write = (entry: string | Error) => void;

let write: Write = () => {};

/**
 * Writes errors and other values to the log, without request data that may be secret. Never throws.
 */
export const Logger = {
  log(value: unknown): void {
    try {
      write(value instanceof Error ? bareError(value) : toLine(value));
    } catch {
      // Logging must not break the code that calls it.
    }
  },

  /** Sets where the log is written. Until then, its entries are dropped. */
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
