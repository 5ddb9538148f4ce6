/** Prerenders one brand's pages, in a thread with stubs of the browser's globals. */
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

/** Rejects if code loads a stylesheet: the import would wait for its `load` event for ever. */
const missingStyles = new Promise((_, reject) => {
  document.head.appendChild = ({ href, rel }) => {
    if (rel !== "stylesheet") return;
    const page = decodeURI(browser.location.pathname);
    const reason = `The prerendered HTML of ${page} waits for ${href}: its code has reached the stores, or imports styles.`;
    const remedy = "Give what its route loads first a layer of its own in site/vite.config.ts.";
    reject(new Error(`${reason} ${remedy}`));
  };
});

const { draw } = await import(code);
parentPort.postMessage(await Promise.race([draw(), missingStyles]));
