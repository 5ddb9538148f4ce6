import { withinTime } from "vornix/foundation/timing";

/** What is larger than these comes when the code does. */
const patience = 1000;

/** Until the pictures and letters are there that the page begins with. */
export async function imagesAndFontsReady() {
  const pictures = [...document.images].map((picture) => picture.decode());
  await withinTime(Promise.allSettled([...pictures, document.fonts.ready]), patience).catch(
    () => {},
  );
}
