/**
 * Runs in each measured page before its own code, and notes from when on the guest can press the
 * awaited control: it has been drawn, and nothing lies over it. What covers it again soon afterwards,
 * as the app's busy veil does, makes the guest wait anew.
 */
const steadyTime = 1_000;

function isUsable() {
  const { selector, text } = window.awaited;
  const control = [...document.querySelectorAll(selector)].find((element) =>
    element.textContent.includes(text),
  );
  const { left, top, width, height } = control?.getBoundingClientRect() ?? {};
  const pressed = control && document.elementFromPoint(left + width / 2, top + height / 2);
  return Boolean(pressed) && control.contains(pressed) && !control.closest("[inert]");
}

const pause = () => new Promise((resolve) => setTimeout(resolve, 10));
const nextPicture = () =>
  new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));

async function watch() {
  let since;
  while (since === undefined || performance.now() < since + steadyTime) {
    if (!isUsable()) since = undefined;
    else if (since === undefined) {
      await nextPicture();
      since = performance.now();
    }
    await pause();
  }
  window.usableAfter = since;
}
void watch();
