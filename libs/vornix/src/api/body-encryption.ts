import type { AxiosResponse, InternalAxiosRequestConfig } from "axios";
import type { Config } from "./config";
import { parseBody, withBody } from "./response";

/** The header `enc` requests encryption. If it fails, the body is sent unencrypted. */
export function encryptRequest(request: InternalAxiosRequestConfig, config: Config) {
  const util = config.getMessageEncryptionUtil();
  const options = config.getMessageEncryptionOpts();
  const carriesBody = request.method === "post" || request.method === "put";
  if (!carriesBody || !request.headers.enc || !util?.encryptPayload || !options) return request;

  request.headers.delete("enc");
  if (!request.data) return request;
  let body = request.data;
  if (typeof body === "string") {
    body = body.trim();
    if (body.startsWith("<")) return withDocument(request, body);
    body = JSON.parse(body);
  }
  const certificate = extractCertificateFromPEM(options.PEM);
  return util.encryptPayload(JSON.stringify(body), options.RSAPublicKey, certificate).then(
    (document) => withDocument(request, document),
    () => request,
  );
}

function withDocument(request: InternalAxiosRequestConfig, document: string) {
  request.data = document;
  request.headers.set("Content-Type", "application/xml");
  return request;
}

/** Decrypts a response. Returns it unchanged if it can't be decrypted. */
export async function decryptResponse(response: AxiosResponse, document: string, config: Config) {
  const util = config.getMessageEncryptionUtil();
  const options = config.getMessageEncryptionOpts();
  if (!util?.decryptPayload || !options) return response;
  let text: string;
  try {
    text = await util.decryptPayload(document, options.privateKey);
  } catch {
    return response;
  }
  return withBody(response, parseBody(text));
}

export const extractCertificateFromPEM = (pem: string) =>
  pem.replace("-----BEGIN CERTIFICATE-----", "").replace("-----END CERTIFICATE-----", "");

/** Throws if a character doesn't fit into one byte. */
export const base64Encode = (text: string) => btoa(text);

/** Returns null if the text isn't Base64. */
export function decodeBase64(text: string) {
  try {
    return /\s/.test(text) ? null : atob(text);
  } catch {
    return null;
  }
}
