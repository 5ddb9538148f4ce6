export type Bytes = Uint8Array<ArrayBuffer>;

/** Fills as many bytes as it is asked for, from a source that nobody can predict. */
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

/** Line breaks and blanks between the characters don't matter. */
export const fromBase64 = (text: string): Bytes =>
  Uint8Array.from(atob(text.replace(/\s/g, "")), (character) => character.charCodeAt(0));
