const primes: number[] = [];
for (let number = 2; primes.length < 64; number++) {
  if (primes.every((prime) => number % prime !== 0)) primes.push(number);
}

/** The constants are the first 32 bits behind the point of the primes' cube and square roots. */
const fraction = (root: number) => Math.floor((root % 1) * 2 ** 32) | 0;
const constants = primes.map((prime) => fraction(Math.cbrt(prime)));
const initialState = primes.slice(0, 8).map((prime) => fraction(Math.sqrt(prime)));

const rotate = (word: number, bits: number) => (word >>> bits) | (word << (32 - bits));

/** SHA-256 (FIPS 180-4): the phone's engine has none of its own. */
export function sha256(message: Uint8Array): Uint8Array {
  const padded = new Uint8Array(Math.ceil((message.length + 9) / 64) * 64);
  padded.set(message);
  padded[message.length] = 0x80;
  const input = new DataView(padded.buffer);
  input.setUint32(padded.length - 4, message.length * 8);

  const state = Int32Array.from(initialState);
  const words = new Int32Array(64);
  for (let block = 0; block < padded.length; block += 64) {
    let [a, b, c, d, e, f, g, h] = state;
    for (let index = 0; index < 64; index++) {
      words[index] = index < 16 ? input.getInt32(block + index * 4) : extend(words, index);
      const mixed =
        h +
        (rotate(e, 6) ^ rotate(e, 11) ^ rotate(e, 25)) +
        ((e & f) ^ (~e & g)) +
        constants[index] +
        words[index];
      const majority = (a & b) ^ (a & c) ^ (b & c);
      const turned = rotate(a, 2) ^ rotate(a, 13) ^ rotate(a, 22);
      [h, g, f, e, d, c, b, a] = [
        g,
        f,
        e,
        (d + mixed) | 0,
        c,
        b,
        a,
        (mixed + turned + majority) | 0,
      ];
    }
    [a, b, c, d, e, f, g, h].forEach((word, index) => {
      state[index] += word;
    });
  }
  const hash = new DataView(new ArrayBuffer(32));
  state.forEach((word, index) => {
    hash.setInt32(index * 4, word);
  });
  return new Uint8Array(hash.buffer);
}

function extend(words: Int32Array, index: number) {
  const [near, far] = [words[index - 2], words[index - 15]];
  const mixedNear = rotate(near, 17) ^ rotate(near, 19) ^ (near >>> 10);
  const mixedFar = rotate(far, 7) ^ rotate(far, 18) ^ (far >>> 3);
  return words[index - 16] + mixedFar + words[index - 7] + mixedNear;
}
