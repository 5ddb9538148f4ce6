import { execFileSync } from "node:child_process";
import { randomBytes } from "node:crypto";
import { mkdtempSync, readFileSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterAll, afterEach, beforeAll, describe, expect, it, vi } from "vitest";
import { readDocument } from "./encrypted-document";
import { createMessageEncryption } from "./message-encryption";

const { encryptPayload, decryptPayload } = createMessageEncryption(randomBytes);
const text = JSON.stringify({ login: "josé@guest.example", password: "p<&>ß…" });
const padding = ["-pkeyopt", "rsa_padding_mode:pkcs1"];

let folder: string;
let privateKey: string;
let publicKey: string;

const openssl = (args: string[], input?: Buffer) =>
  execFileSync("openssl", args, { input, stdio: "pipe" });

beforeAll(() => {
  folder = mkdtempSync(join(tmpdir(), "message-encryption-"));
  const [keyFile, publicFile] = [join(folder, "key.pem"), join(folder, "public.pem")];
  openssl(["genpkey", "-algorithm", "RSA", "-pkeyopt", "rsa_keygen_bits:2048", "-out", keyFile]);
  openssl(["pkey", "-in", keyFile, "-pubout", "-out", publicFile]);
  privateKey = readFileSync(keyFile, "utf8");
  publicKey = readFileSync(publicFile, "utf8");
});
afterAll(() => rmSync(folder, { recursive: true }));
afterEach(() => vi.unstubAllGlobals());

/** A document from another program: with its own prefixes, line breaks and random padding. */
function foreignDocument(content: string, keyAlgorithm = "rsa-1_5") {
  const [key, start] = [randomBytes(16), randomBytes(16)];
  const bytes = Buffer.from(content);
  const length = 16 - (bytes.length % 16);
  const filled = Buffer.concat([bytes, randomBytes(length - 1), Buffer.of(length)]);
  const hex = [key, start].map((part) => part.toString("hex"));
  const cipher = openssl(["enc", "-aes-128-cbc", "-nopad", "-K", hex[0], "-iv", hex[1]], filled);
  const publicFile = join(folder, "public.pem");
  const wrapped = openssl(["pkeyutl", "-encrypt", "-pubin", "-inkey", publicFile, ...padding], key);
  const lines = (part: Buffer) => part.toString("base64").replace(/.{64}/g, "$&\n");
  const names = "http://www.w3.org/2001/04/xmlenc#";
  return `<?xml version="1.0" encoding="UTF-8"?>
    <EncryptedData xmlns="${names}"><EncryptionMethod Algorithm="${names}aes128-cbc" />
      <k:KeyInfo xmlns:k="http://www.w3.org/2000/09/xmldsig#"><e:EncryptedKey xmlns:e="${names}">
        <e:EncryptionMethod Algorithm="${names}${keyAlgorithm}"/>
        <e:CipherData><e:CipherValue>\n${lines(wrapped)}\n</e:CipherValue></e:CipherData>
      </e:EncryptedKey></k:KeyInfo>
      <CipherData><CipherValue>\n${lines(Buffer.concat([start, cipher]))}</CipherValue></CipherData>
    </EncryptedData>`;
}

describe("message encryption", () => {
  it("creates documents that openssl can decrypt", async () => {
    const { content, key } = readDocument(await encryptPayload(text, publicKey, "\nMIIC\n"));
    const contentKey = openssl(
      ["pkeyutl", "-decrypt", "-inkey", join(folder, "key.pem"), ...padding],
      Buffer.from(key.value, "base64"),
    );
    const bytes = Buffer.from(content.value, "base64");
    const [keyHex, startHex] = [contentKey, bytes.subarray(0, 16)].map((part) =>
      part.toString("hex"),
    );
    const plain = openssl(
      ["enc", "-d", "-aes-128-cbc", "-K", keyHex, "-iv", startHex],
      bytes.subarray(16),
    );
    expect(plain.toString()).toBe(text);
  });

  it.each([0, 15, 16, 17, 5000])(
    "decrypts another program's document of %i bytes",
    async (length) => {
      const content = "é".repeat(length / 2) + "x".repeat(length % 2);
      expect(await decryptPayload(foreignDocument(content), privateKey)).toBe(content);
    },
  );

  it("rejects documents and keys that it can't use", async () => {
    const document = foreignDocument(text);
    const other = openssl(["genpkey", "-algorithm", "RSA"]).toString();
    await expect(decryptPayload(document, other)).rejects.toThrow();
    await expect(decryptPayload(document.slice(0, 900), privateKey)).rejects.toThrow();
    await expect(decryptPayload("<html>Bad gateway</html>", privateKey)).rejects.toThrow();
    const modern = foreignDocument(text, "rsa-oaep-mgf1p");
    await expect(decryptPayload(modern, privateKey)).rejects.toThrow("rsa-oaep");
    await expect(encryptPayload(text, "no key", "")).rejects.toThrow();
  });

  it("rejects without a secure source of random numbers", async () => {
    vi.stubGlobal("crypto", undefined);
    await expect(encryptPayload(text, publicKey, "")).rejects.toThrow("random");
  });
});
