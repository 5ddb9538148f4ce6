import type { EnvironmentSettings } from "./environments";
import type { QueryParams } from "./query";

interface ResolvedAddress {
  resolvedUrl: string;
  /** True for relative addresses, and for those on the configured hosts. */
  isApiRequest: boolean;
}

/** Adds the host to an address that has none. */
export function resolveAddress(
  address: string,
  {
    SERVICES_API_PREFIXES: prefixes = {},
    DEFAULT_SERVICES_API_PREFIX: defaultPrefix = "",
  }: EnvironmentSettings,
): ResolvedAddress {
  let resolvedUrl: string | undefined;
  for (const [family, prefix] of Object.entries(prefixes)) {
    if (address.startsWith(family)) resolvedUrl = prefix + address;
    else if (address.startsWith(prefix + family)) resolvedUrl = address;
  }
  if (resolvedUrl !== undefined) return { resolvedUrl, isApiRequest: true };
  if (!address.startsWith("http")) {
    return { resolvedUrl: defaultPrefix + address, isApiRequest: true };
  }
  return { resolvedUrl: address, isApiRequest: address.startsWith(defaultPrefix) };
}

/** Drops parameters without a value (also 0 and false), and unfilled placeholders. */
export function withoutEmptyParams(params: QueryParams) {
  const isFilled = ([name, value]: [string, unknown]) =>
    !name || (value && !(typeof value === "string" && value.startsWith("{")));
  return Object.fromEntries(Object.entries(params).filter(isFilled));
}

/** Fills the placeholders of a path. The values can't add segments to it. */
export function fillPath(path: string, params: QueryParams) {
  let filled = path;
  for (const [name, value] of Object.entries(params)) {
    const text = String(value);
    // A server may treat "." and ".." as relative paths.
    if (!name || text === "." || text === "..") continue;
    filled = filled.replace(`{${name}}`, () => encodeURIComponent(text));
  }
  return filled;
}
