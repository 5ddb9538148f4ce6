import { conceptCode } from "./environment";
import { showBrand } from "./show-brand";

/**
 * Draws the phone app in a browser. On a wide window the page only holds a frame of a phone's
 * size, in which it opens itself again, so the app measures a phone's window.
 */
const isFramed = window.self !== window.top;

if (!isFramed && window.innerWidth > 600) {
  const phone = document.createElement("iframe");
  phone.className = "phone";
  phone.title = "Phone";
  phone.src = location.href;
  document.body.classList.add("wide");
  document.body.replaceChildren(phone);
} else {
  showBrand(conceptCode);
  await import("./app");
  // Where the phone fills the window, the panel is needed late, if at all.
  setTimeout(() => import("./controls/show"), isFramed ? 0 : 3000);
}
