import { toBase64 } from "vornix/api/encryption/bytes";

/** Base64 for use in URLs, without padding. */
export const toBase64Url = (bytes: Uint8Array) =>
  toBase64(bytes).replace(/\+/g, "-").replace(/\//g, "_").replace(/=/g, "");
