/*
 * Runs in each measured page before the page's own code. Sets `usableAfter` to the time from which
 * the awaited control can be pressed for at least a second. If an `answer` is awaited, presses the
 * control instead, and sets the time at which the answer has rendered.
 */
const steadyTime = 1_000;

function usableControl() {
  const { selector, text } = window.awaited;
  const control = [...document.querySelectorAll(selector)].find((element) =>
    element.textContent.includes(text),
  );
  const { left, top, width, height } = control?.getBoundingClientRect() ?? {};
  const pressed = control && document.elementFromPoint(left + width / 2, top + height / 2);
  return pressed && control.contains(pressed) && !control.closest("[inert]") ? control : null;
}

const pause = () => new Promise((resolve) => setTimeout(resolve, 10));
const nextPaint = () => new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));

async function untilUsable() {
  let since;
  while (since === undefined || performance.now() < since + steadyTime) {
    if (!usableControl()) since = undefined;
    else if (since === undefined) {
      await nextPaint();
      since = performance.now();
    }
    await pause();
  }
  return since;
}

async function untilAnswered() {
  while (!usableControl()) await pause();
  usableControl().click();
  while (!document.querySelector(window.awaited.answer)) await pause();
  await nextPaint();
  return performance.now();
}

void (window.awaited.answer ? untilAnswered() : untilUsable()).then((time) => {
  window.usableAfter = time;
});
