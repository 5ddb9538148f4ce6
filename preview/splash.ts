import { brands, type ConceptCode } from "../environment/brands";

/** The splash screen of the preview's phone; the app takes it away. */
export function showSplash(conceptCode: string) {
  const splash = document.createElement("div");
  splash.id = "splash";
  const folder = conceptCode === "PQC" ? "PQ" : conceptCode;
  splash.style.backgroundColor = brands[conceptCode as ConceptCode].accent;
  splash.style.backgroundImage = `url(/pictures/${folder}/splash.png)`;
  document.body.append(splash);
}
