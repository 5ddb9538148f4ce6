import { generateKeyPairSync } from "node:crypto";
import { expect, test, vi } from "vitest";
import { fromBase64 } from "vornix/api/encryption/bytes";
import { decryptWithRSA } from "vornix/api/encryption/rsa";
import { createAppUtil } from "../app-util";
import { createMemoryDevice } from "../device/memory-device";

test("the fingerprint starts only once, but is retried after a failure", async () => {
  const device = createMemoryDevice();
  const start = vi.spyOn(device.fingerprint, "initDFP").mockImplementationOnce(() => {
    throw new Error("not ready");
  });
  const bridge = createAppUtil(device);
  bridge.initDFP("tenant");
  expect(await bridge.getDFPSessionId()).toBeNull();
  bridge.initDFP("tenant");
  bridge.initDFP("tenant");
  expect(start).toHaveBeenCalledTimes(2);
  expect(await bridge.getDFPSessionId()).toBeTruthy();
});

test("an encrypted card field can be decrypted with the gateway's private key", async () => {
  const { publicKey, privateKey } = generateKeyPairSync("rsa", {
    modulusLength: 2048,
    publicKeyEncoding: { type: "spki", format: "pem" },
    privateKeyEncoding: { type: "pkcs8", format: "pem" },
  });
  const bridge = createAppUtil(createMemoryDevice());
  const cipher = await bridge.encryptUsingRSA("4000003000001111", publicKey);
  const text = decryptWithRSA(fromBase64(cipher), privateKey);
  expect(new TextDecoder().decode(text)).toBe("4000003000001111");
});
