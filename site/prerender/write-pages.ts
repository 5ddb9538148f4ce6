/**
 * Writes the prerendered HTML files of all brands. They contain the texts that the services return
 * during the build.
 */
import { mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { Worker } from "node:worker_threads";
import { brands } from "../../environment/brands";
import { storageKeys } from "../../libs/vornix/src/core/persistence/storage-keys";
import { firstMapId } from "../../libs/vornix/src/features/restaurants/web/details/first-map";
import { createSandbox } from "../../sandbox/sandbox";

interface Drawing {
  fontFaces: string[];
  /** The HTML of each page, with a pattern for its addresses. */
  pictures: { pattern: string; picture: string }[];
  /** The requests that a restaurant's page sends from an inline script. */
  inlineRequests: { addresses: string[]; headers: object; timeout: number };
  sheet: { id: string; textContent: string };
  title: string;
}

const built = join(import.meta.dirname, "../../dist/site");
const code = join(built, "draw.mjs");
const lowPriorityPreloads = /<link rel="modulepreload"[^>]*fetchpriority="low"[^>]*>/g;
/** The built page with its stylesheet inlined: a separate file would delay the first paint. */
const page = readFileSync(join(built, "index.html"), "utf8").replace(
  /<link rel="stylesheet"[^>]*href="([^"]+)">/,
  (_, file) => `<style>${readFileSync(join(built, file), "utf8")}</style>`,
);
const files = readdirSync(join(built, "assets"));

const preloadLinks = (...chunks: string[]) =>
  files
    .filter((file) => chunks.some((chunk) => file.startsWith(`${chunk}-`) && file.endsWith(".js")))
    .map((file) => `<link rel="modulepreload" crossorigin href="/assets/${file}">`);
const listCode = (links: string[]) => `<template class="code">${links.join("")}</template>`;

/** Lists the code that renders a brand's pages, then the code of the stores that every page needs. */
const codeOf = (brand: string) =>
  listCode([...(page.match(lowPriorityPreloads) ?? []), ...preloadLinks(`brand-${brand}`)]) +
  listCode(preloadLinks("services", "core", "stores"));

const draw = (brand: string, services: string) =>
  new Promise<Drawing>((resolve, reject) => {
    const worker = new Worker(join(import.meta.dirname, "worker.mjs"), {
      workerData: { brand, code, services },
      env: { ...process.env, NODE_ENV: "production" },
    });
    worker.on("message", (drawing) => {
      resolve(drawing);
      void worker.terminate();
    });
    worker.on("error", reject);
  });

/** A guest with one of these storage keys is treated as having a restaurant. */
const restaurantKeys = [storageKeys.MY_LOCATIONS, storageKeys.AZURE_AUTH_USER_ID].map(
  (key) => `local:${key}`,
);

/** Inserts the HTML that fits the window and the guest, before the first paint. */
const show = `<script>
{
  const find = (id) => document.getElementById(id);
  const width = matchMedia("(width < 768px)").matches ? "narrow" : "wide";
  const isNew = !${JSON.stringify(restaurantKeys)}.some((sign) => localStorage.getItem(sign));
  const other = find("other-" + width);
  const isOther = other && new URLSearchParams(location.search).has(other.dataset.query);
  const picture = (isOther && other) || (isNew && find("new-" + width)) || find(width);
  find("root").append(picture.content);
}
</script>`;

/** Requests the settings and the restaurant, whose number is at the end of the page's path. */
const inlineRequestScript = ({
  addresses,
  headers,
  timeout,
}: Drawing["inlineRequests"]) => `<script>
{
  const [number] = location.pathname.match(/[^/]+(?=\\/*$)/);
  const options = { headers: ${JSON.stringify(headers)}, signal: AbortSignal.timeout(${timeout}) };
  const send = (address) => [address, fetch(address, options).catch(() => Response.error())];
  const addresses = ${JSON.stringify(addresses)}.map((address) => address.replace("{number}", number));
  globalThis.responsesByAddress = Object.fromEntries(addresses.map(send));
}
</script>`;

/** Matches the rule of a font or of its fallback. */
const fontFaceRule = /@font-face\{font-family:"(.*?)( stand-in)?".*?\}\n?/g;

const fill = (
  picture: string,
  { fontFaces, inlineRequests, sheet, title }: Drawing,
  code: string,
) =>
  page
    .replace(
      "</title>",
      (end) => end + (picture.includes(firstMapId) ? inlineRequestScript(inlineRequests) : ""),
    )
    .replace(lowPriorityPreloads, "")
    .replace(fontFaceRule, (rule, name) => (fontFaces.includes(name) ? rule : ""))
    .replace(/<title>.*<\/title>/, `<title>${title}</title>`)
    .replace("</head>", () => `<style id="${sheet.id}">${sheet.textContent}</style></head>`)
    .replace('<div id="root"></div>', () => `<div id="root"></div>${picture}${code}${show}`);

/** Writes a brand's HTML files, and a list that names the file for each address. */
async function write(brand: string, services: string) {
  const drawing = await draw(brand, services);
  const drawn = drawing.pictures.map(({ pattern, picture }) => ({
    pattern,
    picture: picture
      // In browsers, the services have the same origin as the page.
      .replaceAll(services, "")
      .replaceAll('decoding="async"', 'decoding="sync" fetchpriority="high"'),
  }));
  const folder = join(built, "pages", brand);
  mkdirSync(folder, { recursive: true });
  const pictures = [...new Set(drawn.map(({ picture }) => picture))];
  for (const [index, picture] of pictures.entries())
    writeFileSync(join(folder, `${index}.html`), fill(picture, drawing, codeOf(brand)));
  const addresses = drawn.map(({ pattern, picture }) => ({
    pattern,
    file: `${pictures.indexOf(picture)}.html`,
  }));
  writeFileSync(join(folder, "addresses.json"), JSON.stringify(addresses));
}

async function writeAll() {
  // Lets Node load the built code as ES modules.
  writeFileSync(join(built, "package.json"), JSON.stringify({ type: "module" }));
  const services = await createSandbox().listen();
  await Promise.all(Object.keys(brands).map((brand) => write(brand, services.url)));
  services.close();
  rmSync(code);
}

void writeAll();
