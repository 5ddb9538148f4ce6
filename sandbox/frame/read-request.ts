import { type ConceptCode, isConceptCode } from "../world/brands";
import type { SandboxRequest } from "./http";

/**
 * Takes an address apart. The first segment of a path may name a brand (`/DZ/api/restaurants`):
 * the real services have a host for each brand, here one address serves them all.
 */
export function readRequest({ url, headers, body }: SandboxRequest) {
  const address = new URL(url, `http://${headers.host ?? "localhost"}`);
  const [, first] = address.pathname.split("/");
  const brand: ConceptCode | undefined = isConceptCode(first) ? first : undefined;
  return {
    brand,
    path: brand ? address.pathname.slice(first.length + 1) : address.pathname,
    query: Object.fromEntries(address.searchParams),
    body: readBody(body, headers["content-type"]),
    origin: address.origin,
    site: brand ? `${address.origin}/${brand}` : address.origin,
  };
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
