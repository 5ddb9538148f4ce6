export type QueryParams = Record<string, unknown>;

/** Serialises query parameters. A list becomes one pair for each of its elements. */
export function serializeQuery(params: QueryParams) {
  const pairs: string[] = [];
  for (const [name, value] of Object.entries(params)) {
    if (!name) continue;
    for (const single of Array.isArray(value) ? value : [value]) {
      pairs.push(`${name}=${encodeURIComponent(String(single))}`);
    }
  }
  return pairs.join("&");
}

export function getUrlParams(address: string) {
  const params: Record<string, string | string[]> = {};
  const query = /\?([^#]+)/.exec(address)?.[1];
  if (!query) return params;
  for (const pair of query.split("&")) {
    const [rawName, rawValue = ""] = pair.split("=");
    const [, name, index] = /^(.*?)(?:\[(\d*)\])?$/.exec(decode(rawName)) ?? ["", "", ""];
    const value = decode(rawValue);
    const earlier = params[name];
    if (!earlier) {
      params[name] = value;
      continue;
    }
    const list = Array.isArray(earlier) ? earlier : [earlier];
    list[index ? Number(index) : list.length] = value;
    params[name] = list;
  }
  return params;
}

/** Returns the text unchanged if it can't be decoded. */
function decode(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
