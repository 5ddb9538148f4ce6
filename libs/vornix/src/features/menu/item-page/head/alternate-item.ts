import { findLink } from "../../link-in-text";

/** Another version of a dish, such as a gluten-sensitive one, to which the description links. */
export interface AlternateItem {
  slug: string;
  id: string;
  text: string;
  kind?: "button" | "img";
  imageUrl?: string;
}

/** Reads the other version from the description's first link, if that looks like a dish's path. */
export function findAlternateItem(longDescription = ""): AlternateItem | undefined {
  const { href = "", text = "" } = findLink(longDescription) ?? {};
  const name = text.trim();
  const [id, slug] = href.split("/").reverse();
  if (!href.includes("menu") || !slug || !id || !name) return undefined;
  const [, imageUrl] = /<img[^>]*\ssrc=["']([^"']+)/i.exec(longDescription) ?? [];
  const kind = /<button\b/i.test(longDescription) ? "button" : imageUrl && "img";
  return { slug, id, text: name, kind: kind as AlternateItem["kind"], imageUrl };
}
