import { pause, withinTime } from "vornix/foundation/timing";
import { conceptCode } from "./environment";
import { fetchNamedCode } from "./start/fetch-named-code";
import { loadFirstShell, pageData } from "./start/first-page";
import { imagesAndFontsReady } from "./start/images-and-fonts-ready";
import { keepFocus } from "./start/keep-focus";
import { keepFirstPress, keepPresses } from "./start/keep-presses";
import { nextPaint } from "./start/next-paint";
import { showPlainMessage } from "./start/plain-message";
import { withSlowLoadMessage } from "./start/slow-load-message";

const icon = document.createElement("link");
icon.rel = "icon";
icon.href = `/pictures/${conceptCode === "PQC" ? "PQ" : conceptCode}/favicon.png`;
document.head.append(icon);

keepPresses();
keepFirstPress();
keepFocus();

const open = async () => {
  // Lets the browser paint the prerendered HTML before it has to parse the code.
  if (pageData) await withinTime(pageData, 300).catch(() => {});
  await imagesAndFontsReady();
  await nextPaint();
  // Starts later than the images, which would otherwise load more slowly.
  void fetchNamedCode();
  void loadFirstShell();
  // Importing the files one by one lets the browser handle input in between.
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
// A top-level `await` would be a deadlock: the chunks that load here import this one.
withSlowLoadMessage(open()).catch(showFailure);

function showFailure(failure: unknown) {
  console.error(failure);
  showPlainMessage("This page can't be shown. It may be the connection.");
}
