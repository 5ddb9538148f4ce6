import { Parser } from "htmlparser2";
import { AES_128_CBC, encryption, RSA_1_5 } from "./algorithms";

/** An encrypted value in Base64. */
interface Encrypted {
  algorithm?: string;
  value: string;
}

const signature = "http://www.w3.org/2000/09/xmldsig#";

/** `content` and `key` are already encrypted. The certificate is the receiver's. */
export const writeDocument = (content: string, key: string, certificate: string) =>
  `<xenc:EncryptedData xmlns:xenc="${encryption}" Type="${encryption}Content">` +
  `<xenc:EncryptionMethod Algorithm="${AES_128_CBC}"/>` +
  `<ds:KeyInfo xmlns:ds="${signature}"><xenc:EncryptedKey>` +
  `<xenc:EncryptionMethod Algorithm="${RSA_1_5}"/>` +
  `<ds:KeyInfo><ds:X509Data><ds:X509Certificate>${certificate}</ds:X509Certificate>` +
  "</ds:X509Data></ds:KeyInfo>" +
  `<xenc:CipherData><xenc:CipherValue>${key}</xenc:CipherValue></xenc:CipherData>` +
  "</xenc:EncryptedKey></ds:KeyInfo>" +
  `<xenc:CipherData><xenc:CipherValue>${content}</xenc:CipherValue></xenc:CipherData>` +
  "</xenc:EncryptedData>";

/** Accepts any namespace prefixes. The key may be inside the data or next to it. */
export function readDocument(document: string) {
  const content: Encrypted = { value: "" };
  const key: Encrypted = { value: "" };
  const open: string[] = [];
  const current = () => (open.includes("EncryptedKey") ? key : content);
  const parser = new Parser(
    {
      onopentag(name, attributes) {
        open.push(name.slice(name.indexOf(":") + 1));
        if (open.at(-1) === "EncryptionMethod") current().algorithm = attributes.Algorithm;
      },
      ontext(text) {
        if (open.at(-1) === "CipherValue") current().value += text;
      },
      onclosetag() {
        open.pop();
      },
    },
    { xmlMode: true },
  );
  parser.end(document);
  if (!content.value || !key.value) throw new Error("Not an encrypted document");
  return { content, key };
}
