import { fromBase64, toNumber } from "./bytes";

export interface PublicKey {
  modulus: bigint;
  exponent: bigint;
}

/** The two primes of the modulus, and what makes the calculation with each of them short. */
export interface PrivateKey {
  modulus: bigint;
  primes: [bigint, bigint];
  exponents: [bigint, bigint];
  coefficient: bigint;
}

const SEQUENCE = 0x30;
const INTEGER = 0x02;
const BIT_STRING = 0x03;
const OCTET_STRING = 0x04;

interface Element {
  tag: number;
  content: Uint8Array;
}

/** The elements that stand side by side in a piece of DER. */
function readElements(der: Uint8Array) {
  const elements: Element[] = [];
  let offset = 0;
  while (offset < der.length) {
    const tag = der[offset];
    let length = der[offset + 1];
    offset += 2;
    if (length > 0x80) {
      const lengthBytes = length - 0x80;
      length = Number(toNumber(der.subarray(offset, offset + lengthBytes)));
      offset += lengthBytes;
    }
    if (!(offset + length <= der.length)) throw new Error("The key is cut off");
    elements.push({ tag, content: der.subarray(offset, offset + length) });
    offset += length;
  }
  return elements;
}

/** Goes into the first element with this tag. */
function enter(elements: Element[], tag: number) {
  const found = elements.find((element) => element.tag === tag);
  if (!found) throw new Error("Not an RSA key of the expected form");
  return found.content;
}

const readIntegers = (der: Uint8Array) =>
  readElements(enter(readElements(der), SEQUENCE)).map(({ tag, content }) => {
    if (tag !== INTEGER) throw new Error("Not an RSA key of the expected form");
    return toNumber(content);
  });

/** The marker lines around the key may be missing. */
const readPEM = (pem: string) => fromBase64(pem.replace(/-----[^-]+-----/g, ""));

/** Reads a SubjectPublicKeyInfo ("BEGIN PUBLIC KEY"). */
export function readPublicKey(pem: string): PublicKey {
  const info = readElements(enter(readElements(readPEM(pem)), SEQUENCE));
  // The first byte of a bit string counts the unused bits of its last one.
  const [modulus, exponent] = readIntegers(enter(info, BIT_STRING).subarray(1));
  return { modulus, exponent };
}

/** Reads a private key in PKCS #8 ("BEGIN PRIVATE KEY"). */
export function readPrivateKey(pem: string): PrivateKey {
  const info = readElements(enter(readElements(readPEM(pem)), SEQUENCE));
  const [, modulus, , , p, q, exponentP, exponentQ, coefficient] = readIntegers(
    enter(info, OCTET_STRING),
  );
  return { modulus, primes: [p, q], exponents: [exponentP, exponentQ], coefficient };
}
