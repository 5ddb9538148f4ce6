import { withinTime } from "vornix/foundation/timing";

/** Slower images and fonts load in parallel with the code. */
const patience = 1000;

/** Resolves when the images and fonts of the prerendered HTML have loaded, or after a second. */
export async function imagesAndFontsReady() {
  const pictures = [...document.images].map((picture) => picture.decode());
  await withinTime(Promise.allSettled([...pictures, document.fonts.ready]), patience).catch(
    () => {},
  );
}
