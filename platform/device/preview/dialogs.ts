import type { Ask, Prompt } from "../simulated/prompts";
import { element } from "./element";

let last: Promise<unknown> = Promise.resolve();

/** Shows system dialogs in a browser, one at a time. */
export const askPerson: Ask = (prompt) => {
  const answer = last.then(() => show(prompt));
  last = answer;
  return answer;
};

const show = ({ title, message, choices, isSheet }: Prompt) =>
  new Promise<string>((resolve) => {
    const buttons = choices.map((choice) =>
      element("button", {
        textContent: choice,
        onclick: () => {
          dialog.remove();
          resolve(choice);
        },
      }),
    );
    const box = element(
      "div",
      { className: "system-dialog", role: "alertdialog", ariaModal: "true", ariaLabel: title },
      element("strong", { textContent: title }),
      element("p", { textContent: message }),
      element("div", { className: choices.length > 2 ? "choices stacked" : "choices" }, ...buttons),
    );
    const dialog = element(
      "div",
      { className: isSheet ? "system-veil sheet" : "system-veil" },
      box,
    );
    document.body.append(dialog);
    buttons.at(-1)?.focus();
  });
