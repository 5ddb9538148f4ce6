type Write = (entry: string | Error) => void;

let write: Write = () => {};

/**
 * The crash reporter's log: a line for each entry, but an error as an error, which is reported.
 * Callers never wait for it, and it never fails.
 */
export const Logger = {
  log(value: unknown): void {
    try {
      write(value instanceof Error ? bareError(value) : toLine(value));
    } catch {
      // A log that can't be written must not break what it tells about.
    }
  },

  /** The app connects the crash reporter here at its start. */
  setWriter(writer: Write): void {
    write = writer;
  },
};

/** A failed call carries its request, and with it the guest's token, often a password or a card. */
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
