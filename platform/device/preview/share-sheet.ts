import { askPerson } from "./dialogs";

/**
 * Replaces the browser's share sheet where it is missing: shows the text to share, and can copy it.
 */
export function installShareSheet() {
  if ("share" in navigator) return;
  const share = async ({ title, text, url }: ShareData = {}) => {
    const message = [text, url].filter(Boolean).join("\n");
    const choices = ["Cancel", "Copy"];
    const choice = await askPerson({ title: title || "Share", message, choices, isSheet: true });
    if (choice === "Cancel") throw new DOMException("Nothing was shared", "AbortError");
    await navigator.clipboard?.writeText(message);
  };
  Object.assign(navigator, { share });
}
