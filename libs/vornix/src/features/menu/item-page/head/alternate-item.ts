import { findLink } from "../../link-in-text";

/** The same dish in another form, such as a gluten-sensitive one, which the description links to. */
export interface AlternateItem {
  slug: string;
  id: string;
  text: string;
  kind?: "button" | "img";
  imageUrl?: string;
}

/** Only a link that leads to a dish of the menu counts. */
export function findAlternateItem(longDescription = ""): AlternateItem | undefined {
  const { href = "", text = "" } = findLink(longDescription) ?? {};
  const name = text.trim();
  const [id, slug] = href.split("/").reverse();
  if (!href.includes("menu") || !slug || !id || !name) return undefined;
  const [, imageUrl] = /<img[^>]*\ssrc=["']([^"']+)/i.exec(longDescription) ?? [];
  const kind = /<button\b/i.test(longDescription) ? "button" : imageUrl && "img";
  return { slug, id, text: name, kind: kind as AlternateItem["kind"], imageUrl };
}
