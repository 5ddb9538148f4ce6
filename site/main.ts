import { withinTime } from "vornix/foundation/timing";
import { conceptCode } from "./environment";
import "./start/first-page";
import { nextPicture } from "./start/next-picture";
import { showPlainMessage } from "./start/plain-message";

const icon = document.createElement("link");
icon.rel = "icon";
icon.href = `/pictures/${conceptCode === "PQC" ? "PQ" : conceptCode}/favicon.png`;
document.head.append(icon);

/** The browser paints the picture that the page brings before it has to read the code. */
const firstPicture = withinTime(nextPicture(), 500).catch(() => {});

const open = async () => {
  await firstPicture;
  // The brand's look comes along with the code of the start, not after it.
  const look = import("./start/load-look").then(({ loadLook }) => loadLook(conceptCode));
  const { openPage } = await import("./start");
  await openPage(look);
};
// Not awaited here: what loads later shares this file's code, and would wait for it in a circle.
open().catch(tellFailure);

function tellFailure(failure: unknown) {
  console.error(failure);
  showPlainMessage("This page can't be shown. It may be the connection.");
}
