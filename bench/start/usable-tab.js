/**
 * Runs in each measured page before its own code, and notes when the guest can press a tab: it has
 * been drawn, and nothing lies over it.
 */
function lookForTab() {
  const tab = [...document.querySelectorAll("[role=tab], [role=button], a")].find((element) =>
    element.textContent.includes("Menu"),
  );
  const { left, top, width, height } = tab?.getBoundingClientRect() ?? {};
  const pressed = tab && document.elementFromPoint(left + width / 2, top + height / 2);
  if (!pressed || !tab.contains(pressed) || tab.closest("[inert]")) {
    setTimeout(lookForTab, 10);
    return;
  }
  requestAnimationFrame(() =>
    setTimeout(() => {
      window.usableAfter = performance.now();
    }),
  );
}
lookForTab();
