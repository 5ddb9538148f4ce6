const rotate = (word: number, bits: number) => (word << bits) | (word >>> (32 - bits));

/** SHA-1, for identifiers only: as a safeguard it is long broken. */
export function sha1(message: Uint8Array): Uint8Array {
  const paddedLength = Math.ceil((message.length + 9) / 64) * 64;
  const padded = new Uint8Array(paddedLength);
  padded.set(message);
  padded[message.length] = 0x80;
  const input = new DataView(padded.buffer);
  input.setUint32(paddedLength - 4, message.length * 8);

  const state = [0x67452301, 0xefcdab89, 0x98badcfe, 0x10325476, 0xc3d2e1f0];
  const words = new Int32Array(80);
  for (let block = 0; block < paddedLength; block += 64) {
    for (let index = 0; index < 80; index++) {
      words[index] =
        index < 16
          ? input.getInt32(block + index * 4)
          : rotate(words[index - 3] ^ words[index - 8] ^ words[index - 14] ^ words[index - 16], 1);
    }
    let [a, b, c, d, e] = state;
    for (let index = 0; index < 80; index++) {
      const mixed = (rotate(a, 5) + mix(index, b, c, d) + e + words[index]) | 0;
      [a, b, c, d, e] = [mixed, a, rotate(b, 30), c, d];
    }
    [a, b, c, d, e].forEach((word, index) => {
      state[index] = (state[index] + word) | 0;
    });
  }

  const hash = new DataView(new ArrayBuffer(20));
  state.forEach((word, index) => {
    hash.setInt32(index * 4, word);
  });
  return new Uint8Array(hash.buffer);
}

/** The function and constant of each of the four rounds. */
function mix(index: number, b: number, c: number, d: number): number {
  if (index < 20) return ((b & c) | (~b & d)) + 0x5a827999;
  if (index < 40) return (b ^ c ^ d) + 0x6ed9eba1;
  if (index < 60) return ((b & c) | (b & d) | (c & d)) + 0x8f1bbcdc;
  return (b ^ c ^ d) + 0xca62c1d6;
}
