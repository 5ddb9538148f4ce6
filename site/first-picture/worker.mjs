/** Draws the first pictures of one brand, in a thread that has what the site asks of a browser. */
import { parentPort, workerData } from "node:worker_threads";
import { JSDOM } from "jsdom";

const { brand, code, services } = workerData;
const nothing = () => {};
const storage = { getItem: () => null, setItem: nothing, removeItem: nothing };
const ask = globalThis.fetch;
const { DOMParser, document } = new JSDOM().window;
const browser = {
  DOMParser,
  addEventListener: nothing,
  document,
  fetch: (path, options) => ask(`${services}/${brand}${path}`, options),
  history: { replaceState: nothing },
  localStorage: storage,
  location: new URL(`http://${brand.toLowerCase()}.localhost/`),
  scrollTo: nothing,
  sessionStorage: storage,
};
for (const [name, value] of Object.entries(browser))
  Object.defineProperty(globalThis, name, { configurable: true, value, writable: true });

const { draw } = await import(code);
parentPort.postMessage(await draw());
