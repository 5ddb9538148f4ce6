import { Reply } from "../frame/http";
import type { Routes } from "../frame/router";

/** Replaces the CAPTCHA service's script. Checking the box always succeeds. */
const script = `
globalThis.grecaptcha = {
  ready: (run) => run(),
  render(frame, options) {
    const answer = document.createElement("input");
    const label = document.createElement("label");
    Object.assign(answer, { type: "checkbox", onchange: () => options.callback("sandbox") });
    label.style.cssText = "display:flex;align-items:center;gap:12px;padding:26px 16px;border:1px solid #ccc;font:14px sans-serif";
    label.append(answer, "I’m not a robot");
    frame.replaceChildren(label);
  },
};`;

/** Replaces the fraud protection's script, which identifies the browser. */
const fingerprint = `
globalThis.dfp = { taken: 0, doFpt: () => { globalThis.dfp.taken += 1; } };`;

const scriptOf = (text: string) => new Reply(200, text, { "content-type": "text/javascript" });

export const challengeRoutes: Routes = {
  "GET /fingerprint.js": () => scriptOf(fingerprint),
  "GET /recaptcha.js": () => scriptOf(script),
};
