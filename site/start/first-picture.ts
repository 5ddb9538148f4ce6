import { withinTime } from "vornix/foundation/timing";

/** What is larger than these comes when the code does. */
const patience = 1000;

/** Until the pictures and letters are there that the page begins with. */
export async function firstPicture() {
  const pictures = [...document.images].map((picture) => picture.decode());
  await withinTime(Promise.allSettled([...pictures, document.fonts.ready]), patience).catch(
    () => {},
  );
  // Browsers date the largest text by its first sight in that size. The brand's letters make it a
  // little larger than those that stood for them, so it is laid out again now: else it would count as
  // new when the code draws it, seconds after guests could read it.
  const root = document.getElementById("root");
  if (root && !root.matches(":active, :focus-within")) root.append(...root.childNodes);
}
