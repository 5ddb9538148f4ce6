import { readPoint } from "./location";

interface Destination {
  name?: string | null;
  latitude?: number | string | null;
  longitude?: number | string | null;
}

/** Escapes the characters that would end or change a query parameter, but not spaces. */
const escapeName = (name: string) => name.replace(/[%&#+]/g, encodeURIComponent);

/**
 * Builds the URL of a map's web page from a template with placeholders "{0}", "{1}" and so on. The
 * value for "{1}", the brand's name, must already be URL-encoded.
 */
export const mapPageLink = (template: string, values: unknown[]): string =>
  template.replace(/\{(\d)\}/g, (_, place) => {
    const value = String(values[place] ?? "");
    return place === "1" ? value : escapeName(value);
  });

/** Returns a link that opens the phone's maps app at a restaurant. */
export function directionsLink(os: string, { name, ...point }: Destination): string {
  const label = escapeName(name ?? "");
  const { latitude, longitude } = readPoint(point);
  const hasPoint = latitude !== undefined && longitude !== undefined;
  if (os === "iOS") return `maps:0,0?q=${label}${hasPoint ? `@${latitude},${longitude}` : ""}`;
  return `geo:0,0?q=${hasPoint ? `${latitude},${longitude}(${label})` : label}`;
}
