export type Bytes = Uint8Array<ArrayBuffer>;

/** Returns the given number of bytes from a cryptographically secure source. */
export type RandomBytes = (length: number) => Uint8Array;

export function concatenated(...parts: Uint8Array[]): Bytes {
  const whole = new Uint8Array(parts.reduce((length, part) => length + part.length, 0));
  let offset = 0;
  for (const part of parts) {
    whole.set(part, offset);
    offset += part.length;
  }
  return whole;
}

export const toBase64 = (bytes: Uint8Array) =>
  btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(""));

/** Ignores line breaks and blanks in the text. */
export const fromBase64 = (text: string): Bytes =>
  Uint8Array.from(atob(text.replace(/\s/g, "")), (character) => character.charCodeAt(0));
