import { cbc } from "@noble/ciphers/aes.js";
import type { MessageEncryptionUtil } from "../config";
import { AES_128_CBC, RSA_1_5 } from "./algorithms";
import { concatenated, fromBase64, type RandomBytes, toBase64 } from "./bytes";
import { readDocument, writeDocument } from "./encrypted-document";
import { decryptWithRSA, encryptWithRSA } from "./rsa";

const BLOCK = 16;

/**
 * Encrypts and decrypts message bodies as XML Encryption documents: the text with a new AES key,
 * and this key with the receiver's RSA key.
 */
export const createMessageEncryption = (randomBytes: RandomBytes): MessageEncryptionUtil => ({
  async encryptPayload(text, publicKeyPEM, certificateBody) {
    const key = randomBytes(BLOCK);
    const start = randomBytes(BLOCK);
    const cipher = cbc(key, start).encrypt(new TextEncoder().encode(text));
    return writeDocument(
      toBase64(concatenated(start, cipher)),
      toBase64(encryptWithRSA(key, publicKeyPEM)),
      certificateBody.trim(),
    );
  },

  async decryptPayload(document, privateKeyPEM) {
    const { content, key } = readDocument(document);
    if (content.algorithm !== AES_128_CBC || key.algorithm !== RSA_1_5) {
      throw new Error(`Can't decrypt ${content.algorithm} with ${key.algorithm}`);
    }
    const cipher = fromBase64(content.value);
    const contentKey = decryptWithRSA(fromBase64(key.value), privateKeyPEM);
    // Only the last byte of the padding is meaningful, so the cipher must not check the others.
    const padded = cbc(contentKey, cipher.subarray(0, BLOCK), { disablePadding: true }).decrypt(
      cipher.subarray(BLOCK),
    );
    const filling = padded[padded.length - 1];
    if (!(filling >= 1 && filling <= BLOCK)) throw new Error("The document is damaged");
    return new TextDecoder().decode(padded.subarray(0, padded.length - filling));
  },
});
