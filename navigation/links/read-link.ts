import { getEnvProps } from "vornix/foundation/environment";
import { linkHosts, linkSchemes } from "../../environment/link-origins";
import type { Destination } from "../web-paths";
import { screensByLink } from "./screens-by-link";

/** How links begin that are meant for the app: its own schemes, and the group's web sites. */
function linkPrefixes() {
  const settings = getEnvProps();
  return [
    ...linkSchemes(settings).map((scheme) => `${scheme}://`),
    ...linkHosts(settings).flatMap((host) => [`https://${host}/`, `http://${host}/`]),
  ];
}

/**
 * The screen that a link leads to, or null for a link that the app has no screen for. Links come
 * from anywhere: what they say is data, and only the parameters that a screen reads get to it.
 */
export function readLink(url: string): Destination | null {
  const prefix = linkPrefixes().find((start) => url.startsWith(start));
  if (!prefix) return null;
  const [address] = url.slice(prefix.length).split("#");
  const [path, ...queries] = address.split("?");
  const [name = "", ...segments] = path.split("/").filter(Boolean).map(decode);
  if (!Object.hasOwn(screensByLink, name)) return null;
  return screensByLink[name]({ segments, query: readQuery(queries.join("&")) });
}

/** Of values with one name the last one counts. */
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

/** A text with a stray "%" stays as it is. */
function decode(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
