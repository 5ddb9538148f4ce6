import type Forge from "node-forge";
import forge from "node-forge/lib/forge.js";
import "node-forge/lib/rsa.js";
import type { Bytes } from "./bytes";

/* RSA with PKCS #1 v1.5 padding. Import this file lazily, because the library is large. */

/** The marker lines around the key may be missing. */
const readPEM = (pem: string): Forge.asn1.Asn1 =>
  forge.asn1.fromDer(forge.util.decode64(pem.replace(/-----[^-]+-----/g, "")));

const { decode, encode } = forge.util.binary.raw;

export function encryptWithRSA(message: Uint8Array, publicKeyPEM: string): Bytes {
  // Without this source, the library would silently use predictable numbers.
  if (!globalThis.crypto?.getRandomValues) throw new Error("No source of random numbers");
  const key = forge.pki.publicKeyFromAsn1(readPEM(publicKeyPEM));
  return Uint8Array.from(decode(key.encrypt(encode(message))));
}

export function decryptWithRSA(cipher: Uint8Array, privateKeyPEM: string): Bytes {
  const key = forge.pki.privateKeyFromAsn1(readPEM(privateKeyPEM));
  return Uint8Array.from(decode(key.decrypt(encode(cipher))));
}
