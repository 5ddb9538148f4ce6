import { conceptCode } from "./environment";

const icon = document.createElement("link");
icon.rel = "icon";
icon.href = `/pictures/${conceptCode === "PQC" ? "PQ" : conceptCode}/favicon.png`;
document.head.append(icon);

// The brand's look comes along with the code of the start, not after it.
const look = import("./start/load-look").then(({ loadLook }) => loadLook(conceptCode));
const { openPage } = await import("./start");
await openPage(look);
