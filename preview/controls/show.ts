/**
 * Shows the panel that controls the simulated phone: beside the phone's frame or, in a small
 * window, when the app opens the phone's settings.
 */
import { reaction } from "mobx";
import { device } from "../../platform/current-phone";
import type { openDevice } from "../../platform/device/open-device.web";
import { element } from "../../platform/device/preview/element";
import styles from "./controls.css?inline";
import * as sections from "./sections";

/**
 * Only the type of `openDevice` is imported, so this refers to the app's own device and opens no
 * second one.
 */
const phone = device as ReturnType<typeof openDevice>;

/**
 * The styles are inside the panel, so they move with it into another document.
 */
const panel = element(
  "aside",
  { className: "phone-controls", ariaLabel: "The phone's surroundings" },
  element("style", { textContent: styles }),
  sections.app(phone),
  sections.position(phone),
  sections.messages(phone),
  sections.recognition(phone),
  sections.calls(phone),
  sections.conditions(phone),
  sections.events(phone),
);

const outside = window.parent.document;
if (window.parent !== window) {
  // The page around the frame outlives a reload of the frame, and would otherwise collect a panel
  // from each load.
  outside.querySelector(".phone-controls")?.remove();
  outside.body.append(panel);
}

/**
 * Appending moves the one panel here from wherever it was. "Done" removes it together with the
 * page.
 */
function openAsSettings() {
  const page = element("div", { className: "system-page" });
  const close = element("button", { textContent: "Done", onclick: () => page.remove() });
  page.append(element("header", {}, close, element("span", { textContent: "Settings" })), panel);
  document.body.append(page);
}

reaction(
  () => phone.phone.isSettingsOpen,
  (isOpen) => {
    if (!isOpen) return;
    // Resets the request at once, so that the next one counts as a change.
    phone.phone.isSettingsOpen = false;
    // A panel that is attached but not displayed has no width.
    if (!panel.isConnected || !panel.offsetWidth) return openAsSettings();
    panel.classList.remove("called");
    // Waits for a frame, so that adding the class again can take effect anew.
    requestAnimationFrame(() => panel.classList.add("called"));
  },
);
