import { conceptCode } from "./environment";
import "./start/check-site-data";
import "./start/early-answers";
import { showPlainMessage } from "./start/plain-message";

const icon = document.createElement("link");
icon.rel = "icon";
icon.href = `/pictures/${conceptCode === "PQC" ? "PQ" : conceptCode}/favicon.png`;
document.head.append(icon);

// The brand's look comes along with the code of the start, not after it.
const look = import("./start/load-look").then(({ loadLook }) => loadLook(conceptCode));
// Not awaited here: what loads later shares this file's code, and would wait for it in a circle.
import("./start").then(({ openPage }) => openPage(look)).catch(tellFailure);

function tellFailure(failure: unknown) {
  console.error(failure);
  showPlainMessage("This page can't be shown. It may be the connection.");
}
