import { conceptCode } from "./environment";

const icon = document.createElement("link");
icon.rel = "icon";
icon.href = `/pictures/${conceptCode === "PQC" ? "PQ" : conceptCode}/favicon.png`;
document.head.append(icon);

await import("./start");
