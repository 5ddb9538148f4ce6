import { toBase64 } from "./bytes";

/** Encrypts a text for the payment gateway, such as a card's number. */
export async function encryptText(text: string, publicKey: string): Promise<string> {
  const { encryptWithRSA } = await import("./rsa");
  return toBase64(encryptWithRSA(new TextEncoder().encode(text), publicKey));
}
