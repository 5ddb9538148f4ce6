/*
 * Downloads a map style and rewrites the addresses in it that use the service's own scheme. The
 * host and the key for the new addresses are taken from the address of the style itself, so no
 * other configuration is needed.
 */
import axios from "axios";

type Style = Record<string, unknown> & {
  sources: Record<string, { url?: string }>;
  sprite?: unknown;
  glyphs?: string;
};

const serviceScheme = /^mapbox:\/\/(sprites\/|fonts\/)?/;

/**
 * Converts the map service's own addresses in a style to web addresses, which the map library can
 * read.
 */
export function withWebAddresses(style: Style, styleAddress: string): Style {
  const [, origin = "", key = ""] = /^(\w+:\/\/[^/]+)[^?]*(\?.*)?$/.exec(styleAddress) ?? [];
  const folders: Record<string, string> = {
    "sprites/": "/styles/v1/",
    "fonts/": "/fonts/v1/",
  };
  const find = (address: string) =>
    address.replace(serviceScheme, (_, kind?: string) => origin + (kind ? folders[kind] : "/v4/"));
  // The ending must come before the key, which is a query string. Addresses outside the scheme get
  // no key, so it isn't sent to other hosts.
  const keyed = (address: string, end = "") =>
    serviceScheme.test(address) ? `${find(address)}${end}${key}` : address;
  return {
    ...style,
    ...(typeof style.sprite === "string" && { sprite: keyed(style.sprite, "/sprite") }),
    ...(style.glyphs && { glyphs: keyed(style.glyphs) }),
    sources: Object.fromEntries(
      Object.entries(style.sources).map(([name, source]) => [
        name,
        source.url ? { ...source, url: keyed(source.url, ".json") } : source,
      ]),
    ),
  };
}

export async function loadMapStyle(address: string): Promise<Style> {
  const { data } = await axios.get<Style>(address);
  return withWebAddresses(data, address);
}
