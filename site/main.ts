import { conceptCode } from "./environment";
import "./start/early-answers";

const icon = document.createElement("link");
icon.rel = "icon";
icon.href = `/pictures/${conceptCode === "PQC" ? "PQ" : conceptCode}/favicon.png`;
document.head.append(icon);

// The brand's look comes along with the code of the start, not after it.
const look = import("./start/load-look").then(({ loadLook }) => loadLook(conceptCode));
// Not awaited here: what loads later shares this file's code, and would wait for it in a circle.
void import("./start").then(({ openPage }) => openPage(look));
