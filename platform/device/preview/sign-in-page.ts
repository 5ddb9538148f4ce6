import type { SignInBrowser } from "../sign-in-browser";
import { element } from "./element";
import signedInPage from "./signed-in.html?url&no-inline";

/** Shows the sign-in page in a dialog, and closes the dialog after the redirect. */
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
          // Keeps Escape from also closing a dialog beneath this one.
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

/** Returns undefined while the frame shows a page of another origin, whose URL can't be read. */
function addressOf(frame: HTMLIFrameElement) {
  try {
    return frame.contentWindow?.location.href;
  } catch {
    return undefined;
  }
}
