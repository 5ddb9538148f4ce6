import { brands, type ConceptCode } from "../environment/brands";

/** The splash screen of the preview's phone, which the app takes away, and the page's own icon. */
export function showBrand(conceptCode: string) {
  const pictures = `/pictures/${conceptCode === "PQC" ? "PQ" : conceptCode}`;

  const splash = document.createElement("div");
  splash.id = "splash";
  splash.style.backgroundColor = brands[conceptCode as ConceptCode].accent;
  splash.style.backgroundImage = `url(${pictures}/splash.png)`;
  document.body.append(splash);

  const icon = document.createElement("link");
  icon.rel = "icon";
  icon.href = `${pictures}/favicon.png`;
  document.head.append(icon);
}
