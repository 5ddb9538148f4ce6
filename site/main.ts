import { withinTime } from "vornix/foundation/timing";
import { conceptCode } from "./environment";
import { fetchNamedCode } from "./start/fetch-named-code";
import { loadFirstPart, ownAnswers } from "./start/first-page";
import { imagesAndFontsReady } from "./start/images-and-fonts-ready";
import { keepFocus } from "./start/keep-focus";
import { keepFirstPress, keepPresses } from "./start/keep-presses";
import { nextPaint } from "./start/next-paint";
import { pause } from "./start/pause";
import { showPlainMessage } from "./start/plain-message";
import { tellWhenLate } from "./start/tell-when-late";

const icon = document.createElement("link");
icon.rel = "icon";
icon.href = `/pictures/${conceptCode === "PQC" ? "PQ" : conceptCode}/favicon.png`;
document.head.append(icon);

keepPresses();
keepFirstPress();
keepFocus();

const open = async () => {
  // The browser paints what the page begins with before it has to read the code.
  if (ownAnswers) await withinTime(ownAnswers, 300).catch(() => {});
  await imagesAndFontsReady();
  await nextPaint();
  // Any sooner, the code would share a slow connection with the pictures.
  void fetchNamedCode();
  void loadFirstPart();
  // It comes at a time, and is read step by step.
  const { loadLook } = await import("./start/load-look");
  await pause();
  const look = await loadLook(conceptCode);
  await pause();
  await import("react-dom/client");
  await pause();
  await import("./start/draw-site");
  await pause();
  const { openPage } = await import("./start");
  await openPage(look);
};
// Not awaited here: what loads later shares this file's code, and would wait for it in a circle.
tellWhenLate(open()).catch(tellFailure);

function tellFailure(failure: unknown) {
  console.error(failure);
  showPlainMessage("This page can't be shown. It may be the connection.");
}
