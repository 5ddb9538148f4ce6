import axios from "axios";

type Style = Record<string, unknown> & {
  sources: Record<string, { url?: string }>;
  sprite?: unknown;
  glyphs?: string;
};

const serviceScheme = /^mapbox:\/\/(sprites\/|fonts\/)?/;

/**
 * Converts the addresses in a map style to web addresses with the access key. The map service
 * writes them in a scheme of its own, which the map library can't read.
 */
export function withWebAddresses(style: Style, styleAddress: string): Style {
  const [, origin = "", key = ""] = /^(\w+:\/\/[^/]+)[^?]*(\?.*)?$/.exec(styleAddress) ?? [];
  const folders: Record<string, string> = {
    "sprites/": "/styles/v1/",
    "fonts/": "/fonts/v1/",
  };
  const find = (address: string) =>
    address.replace(serviceScheme, (_, kind?: string) => origin + (kind ? folders[kind] : "/v4/"));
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

/** Rejects if the service can't be reached or doesn't return a style. */
export async function loadMapStyle(address: string): Promise<Style> {
  const { data } = await axios.get<Style>(address);
  return withWebAddresses(data, address);
}
