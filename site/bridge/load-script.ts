/** Adds a script to the page, unless the page has one with this key. */
export function loadScript(url: string, key: string, onLoad?: () => void) {
  const id = `script-${key}`;
  const known = document.getElementById(id) as HTMLScriptElement | null;
  if (known) {
    if (known.dataset.loaded) onLoad?.();
    else if (onLoad) known.addEventListener("load", onLoad, { once: true });
    return;
  }
  const script = Object.assign(document.createElement("script"), { id, src: url, async: true });
  script.addEventListener("load", () => {
    script.dataset.loaded = "true";
    onLoad?.();
  });
  // Lets the next call try again.
  script.addEventListener("error", () => script.remove());
  document.head.append(script);
}
