import type { SignInBrowser } from "../sign-in-browser";
import { element } from "./element";
import signedInPage from "./signed-in.html?url&no-inline";

/**
 * Shows the sign-in page over the app, which keyboard and readers can't reach meanwhile. It comes back
 * to an empty page, which the app recognises.
 */
export const signInPage: SignInBrowser = {
  toRedirectUri: () => new URL(signedInPage, location.href).href,
  open: (url, redirectUri) =>
    new Promise((resolve) => {
      const close = (answer: string | null) => {
        clearInterval(watch);
        page.close();
        page.remove();
        resolve(answer);
      };
      const frame = element("iframe", { src: url, title: "Sign in" });
      const page = element(
        "dialog",
        {
          className: "system-page",
          ariaLabel: "Sign in",
          oncancel: () => close(null),
          // What is open beneath stays so.
          onkeydown: (event) => event.stopPropagation(),
        },
        element(
          "header",
          {},
          element("button", { textContent: "Cancel", onclick: () => close(null) }),
          element("span", { textContent: new URL(url).host }),
        ),
        frame,
      );
      document.body.append(page);
      page.showModal();
      frame.focus();
      const watch = setInterval(() => {
        const address = addressOf(frame);
        if (address?.startsWith(redirectUri)) close(address);
      }, 50);
    }),
};

/** The page may belong to another host for a while, which then keeps its address to itself. */
function addressOf(frame: HTMLIFrameElement) {
  try {
    return frame.contentWindow?.location.href;
  } catch {
    return undefined;
  }
}
