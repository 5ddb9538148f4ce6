import { generateKeyPairSync, randomBytes } from "node:crypto";
import { createMessageEncryption } from "vornix/api/encryption/message-encryption";
import type { SandboxRequest } from "./http";

let pair: { publicKey: string; privateKey: string } | undefined;

/** The services' own keys, new for each run. The app encrypts what holds a password for them. */
export function messageKeys() {
  pair ??= generateKeyPairSync("rsa", {
    modulusLength: 2048,
    publicKeyEncoding: { type: "spki", format: "pem" },
    privateKeyEncoding: { type: "pkcs8", format: "pem" },
  });
  return pair;
}

const { decryptPayload } = createMessageEncryption(randomBytes);

/** Opens an encrypted body. One for other keys stays as it is, and no handler finds a field in it. */
export async function unsealed(request: SandboxRequest): Promise<SandboxRequest> {
  if (!request.body?.startsWith("<")) return request;
  try {
    return { ...request, body: await decryptPayload(request.body, messageKeys().privateKey) };
  } catch {
    return request;
  }
}
