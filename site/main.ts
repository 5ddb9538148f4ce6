import { conceptCode } from "./environment";
import { loadFirstPart } from "./start/first-page";
import { keepPresses } from "./start/keep-presses";
import { nextPicture } from "./start/next-picture";
import { pause } from "./start/pause";
import { showPlainMessage } from "./start/plain-message";

const icon = document.createElement("link");
icon.rel = "icon";
icon.href = `/pictures/${conceptCode === "PQC" ? "PQ" : conceptCode}/favicon.png`;
document.head.append(icon);

keepPresses();

/** The browser paints the picture that the page brings before it has to read the code. */
const firstPicture = nextPicture();

const open = async () => {
  await firstPicture;
  // The page names the code. Any sooner, it would share a slow connection with the picture.
  const code = document.querySelector<HTMLTemplateElement>("#code");
  if (code) document.head.append(code.content);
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
open().catch(tellFailure);

function tellFailure(failure: unknown) {
  console.error(failure);
  showPlainMessage("This page can't be shown. It may be the connection.");
}
