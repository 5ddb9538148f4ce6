import { type ConceptCode, isConceptCode } from "../world/brands";
import type { SandboxRequest } from "./http";

/**
 * Parses a request. The host (`dz.localhost`) or the start of the path (`/DZ/api/restaurants`) can
 * name its brand.
 */
export function readRequest({ url, headers, body }: SandboxRequest) {
  // Add the server first: `new URL` would read a host from a path that begins with two slashes.
  const server = `http://${headers.host ?? "localhost"}`;
  const address = new URL(url.startsWith("/") ? server + url : url);
  const [, first] = address.pathname.split("/");
  const named: ConceptCode | undefined = isConceptCode(first) ? first : undefined;
  return {
    brand: named ?? brandOfHost(address.hostname),
    path: named ? address.pathname.slice(first.length + 1) || "/" : address.pathname,
    query: Object.fromEntries(address.searchParams),
    body: readBody(body, headers["content-type"]),
    origin: address.origin,
    site: named ? `${address.origin}/${named}` : address.origin,
  };
}

function brandOfHost(host: string): ConceptCode | undefined {
  const code = host.endsWith(".localhost") ? host.split(".")[0].toUpperCase() : "";
  return isConceptCode(code) ? code : undefined;
}

function readBody(text: string | undefined, type = ""): unknown {
  if (!text) return undefined;
  if (type.includes("urlencoded")) return Object.fromEntries(new URLSearchParams(text));
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}
