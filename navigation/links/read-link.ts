import { getEnvProps } from "vornix/foundation/environment";
import { linkHosts, linkSchemes } from "../../environment/link-origins";
import type { Destination } from "../web-paths";
import { screensByLink } from "./screens-by-link";

/** The prefixes of the app's links: its own schemes, and the group's web sites. */
function linkPrefixes() {
  const settings = getEnvProps();
  return [
    ...linkSchemes(settings).map((scheme) => `${scheme}://`),
    ...linkHosts(settings).flatMap((host) => [`https://${host}/`, `http://${host}/`]),
  ];
}

/** Returns the screen that a link opens, or null if the app has none for it. */
export function readLink(url: string): Destination | null {
  const prefix = linkPrefixes().find((start) => url.startsWith(start));
  if (!prefix) return null;
  const [address] = url.slice(prefix.length).split("#");
  const [path, ...queries] = address.split("?");
  const [name = "", ...segments] = path.split("/").filter(Boolean).map(decode);
  if (!Object.hasOwn(screensByLink, name)) return null;
  return screensByLink[name]({ segments, query: readQuery(queries.join("&")) });
}

/** Parses a query. If a name occurs twice, its last value counts. */
const readQuery = (query: string) =>
  Object.fromEntries(
    query
      .split("&")
      .filter((pair) => pair.indexOf("=") > 0)
      .map((pair) => {
        const end = pair.indexOf("=");
        return [decode(pair.slice(0, end)), decode(pair.slice(end + 1))];
      }),
  );

/** Decodes a text, but returns it unchanged if it contains an invalid escape. */
function decode(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
