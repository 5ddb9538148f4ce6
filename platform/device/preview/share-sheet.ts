import { askPerson } from "./dialogs";

/**
 * The app shares through the system's share sheet, which many browsers lack. There the preview
 * shows what would be shared, and can copy it.
 */
export function offerShareSheet() {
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
