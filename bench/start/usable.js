/**
 * Runs in each measured page before its own code, and notes when the guest can press the awaited
 * control: it has been drawn, and nothing lies over it.
 */
function look() {
  const { selector, text } = window.awaited;
  const control = [...document.querySelectorAll(selector)].find((element) =>
    element.textContent.includes(text),
  );
  const { left, top, width, height } = control?.getBoundingClientRect() ?? {};
  const pressed = control && document.elementFromPoint(left + width / 2, top + height / 2);
  if (!pressed || !control.contains(pressed) || control.closest("[inert]")) {
    setTimeout(look, 10);
    return;
  }
  requestAnimationFrame(() =>
    setTimeout(() => {
      window.usableAfter = performance.now();
    }),
  );
}
look();
