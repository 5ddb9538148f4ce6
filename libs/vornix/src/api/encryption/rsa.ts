import { type Bytes, concatenated, fromNumber, type RandomBytes, toNumber } from "./bytes";
import type { PrivateKey, PublicKey } from "./rsa-keys";

/*
 * RSA with the padding of PKCS #1 v1.5 (RFC 8017, 7.2), as the servers want it for keys and card
 * fields. The phone's engine has no cryptography of its own, but it has big numbers.
 */

function power(base: bigint, exponent: bigint, modulus: bigint) {
  let result = 1n;
  let factor = base % modulus;
  for (const bit of exponent.toString(2).split("").reverse()) {
    if (bit === "1") result = (result * factor) % modulus;
    factor = (factor * factor) % modulus;
  }
  return result;
}

const lengthOf = (modulus: bigint) => Math.ceil(modulus.toString(16).length / 2);

function randomFilling(length: number, randomBytes: RandomBytes) {
  const filling: number[] = [];
  while (filling.length < length) {
    // A zero would end the filling too early.
    filling.push(...randomBytes(length - filling.length).filter((byte) => byte !== 0));
  }
  return Uint8Array.from(filling);
}

export function encryptWithRSA(
  message: Uint8Array,
  { modulus, exponent }: PublicKey,
  randomBytes: RandomBytes,
): Bytes {
  const length = lengthOf(modulus);
  if (message.length > length - 11) throw new Error("The text is too long for the key");
  const filling = randomFilling(length - message.length - 3, randomBytes);
  const padded = concatenated(Uint8Array.of(0, 2), filling, Uint8Array.of(0), message);
  return fromNumber(power(toNumber(padded), exponent, modulus), length);
}

export function decryptWithRSA(cipher: Uint8Array, key: PrivateKey): Uint8Array {
  const [p, q] = key.primes;
  const number = toNumber(cipher);
  if (number >= key.modulus) throw new Error("Not encrypted for this key");
  const [restP, restQ] = [power(number, key.exponents[0], p), power(number, key.exponents[1], q)];
  const difference = (((restP - restQ) % p) + p) % p;
  const padded = fromNumber(
    restQ + ((difference * key.coefficient) % p) * q,
    lengthOf(key.modulus),
  );
  const end = padded.indexOf(0, 2);
  if (padded[0] !== 0 || padded[1] !== 2 || end < 10) throw new Error("Not encrypted for this key");
  return padded.subarray(end + 1);
}
