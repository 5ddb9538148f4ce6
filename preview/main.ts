import { conceptCode } from "./environment";
import { showBrand } from "./show-brand";

/*
 * Renders the phone app in a browser. In a wide window, the page opens itself again in an iframe of a
 * phone's size, so that the app measures a phone's window.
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
  // Without the frame, the panel opens only as the phone's settings, so it can load late.
  setTimeout(() => import("./controls/show"), isFramed ? 0 : 3000);
}
