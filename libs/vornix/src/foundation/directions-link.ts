import { readPoint } from "./location";

export interface Destination {
  name?: string | null;
  latitude?: number | string | null;
  longitude?: number | string | null;
}

/** What would end the name, or change its meaning, inside a map link. */
const escapeName = (name: string) => name.replace(/[%&#+]/g, encodeURIComponent);

/** A link that opens the phone's own maps app at a restaurant. */
export function directionsLink(os: string, { name, ...point }: Destination): string {
  const label = escapeName(name ?? "");
  const { latitude, longitude } = readPoint(point);
  const hasPoint = latitude !== undefined && longitude !== undefined;
  if (os === "iOS") return `maps:0,0?q=${label}${hasPoint ? `@${latitude},${longitude}` : ""}`;
  return `geo:0,0?q=${hasPoint ? `${latitude},${longitude}(${label})` : label}`;
}
