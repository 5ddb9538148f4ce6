import { conceptCode } from "./environment";
import "./start/early-answers";

const icon = document.createElement("link");
icon.rel = "icon";
icon.href = `/pictures/${conceptCode === "PQC" ? "PQ" : conceptCode}/favicon.png`;
document.head.append(icon);

// The brand's look comes along with the code of the start, not after it.
const look = import("./start/load-look").then(({ loadLook }) => loadLook(conceptCode));
// Not awaited here: what loads later shares this file's code, and would wait for it in a circle.
import("./start").then(({ openPage }) => openPage(look)).catch(tellFailure);

/** In plain letters, since the code that draws the site hasn't come. */
function tellFailure(failure: unknown) {
  console.error(failure);
  const again = document.createElement("button");
  again.textContent = "Try again";
  again.onclick = () => location.reload();
  const message = document.createElement("p");
  message.append("This page can't be shown. It may be the connection. ", again);
  message.style.cssText = "font: 18px sans-serif; margin: 64px 16px; text-align: center";
  document.body.append(message);
}
