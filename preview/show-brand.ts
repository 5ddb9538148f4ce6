import { brands, type ConceptCode } from "../environment/brands";

/** Adds the brand's splash screen and the page's icon. */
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
