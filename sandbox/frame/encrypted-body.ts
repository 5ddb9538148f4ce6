import { generateKeyPairSync, randomBytes } from "node:crypto";
import { createMessageEncryption } from "vornix/api/encryption/message-encryption";
import type { SandboxRequest } from "./http";

let pair: { publicKey: string; privateKey: string } | undefined;

/** Returns the key pair for requests that the app encrypts. It is new for each run. */
export function messageKeys() {
  pair ??= generateKeyPairSync("rsa", {
    modulusLength: 2048,
    publicKeyEncoding: { type: "spki", format: "pem" },
    privateKeyEncoding: { type: "pkcs8", format: "pem" },
  });
  return pair;
}

const { decryptPayload } = createMessageEncryption(randomBytes);

/** Decrypts the body if it is encrypted with this run's key. */
export async function decryptRequest(request: SandboxRequest): Promise<SandboxRequest> {
  if (!request.body?.startsWith("<")) return request;
  try {
    return { ...request, body: await decryptPayload(request.body, messageKeys().privateKey) };
  } catch {
    return request;
  }
}
