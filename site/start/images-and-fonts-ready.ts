import { withinTime } from "vornix/foundation/timing";

const patience = 1000;

/** Waits for the images and fonts of the prerendered HTML, for a second at most. */
export async function imagesAndFontsReady() {
  const pictures = [...document.images].map((picture) => picture.decode());
  await withinTime(Promise.allSettled([...pictures, document.fonts.ready]), patience).catch(
    () => {},
  );
}
