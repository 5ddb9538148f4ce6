import { createReadStream, existsSync, readFileSync } from "node:fs";
import {
  createServer,
  type IncomingHttpHeaders,
  type IncomingMessage,
  type Server,
  type ServerResponse,
} from "node:http";
import { extname, join } from "node:path";
import { pipeline } from "node:stream/promises";
import { setTimeout } from "node:timers/promises";
import { acceptsBrotli, createListener, toSandboxRequest } from "../sandbox/frame/listen";
import type { Sandbox } from "../sandbox/sandbox";
import { fileIn, isPicture, pictureAt, readPath } from "./find-file";

const types: Record<string, string> = {
  ".html": "text/html; charset=utf-8",
  ".js": "text/javascript",
  ".mjs": "text/javascript",
  ".css": "text/css",
  ".json": "application/json",
  ".png": "image/png",
  ".webp": "image/webp",
  ".svg": "image/svg+xml",
  ".ttf": "font/ttf",
  ".woff2": "font/woff2",
};

const built = join(import.meta.dirname, "../dist");

/**
 * Returns the folder of the built site or preview. The site has a host for each brand, such as
 * `dz.localhost`, and the preview has `localhost`.
 */
const folderOf = ({ host = "" }: IncomingHttpHeaders) =>
  join(built, /\.localhost(:|$)/.test(host) ? "site" : "preview");

interface SitePage {
  pattern: string;
  file: string;
}

/**
 * Returns the file of the prerendered page for an address of the site. The preview has only one
 * page.
 */
function pageOf(folder: string, path: string, { host = "" }: IncomingHttpHeaders) {
  const pages = `pages/${host.split(".")[0].toUpperCase()}`;
  const list = fileIn(folder, `${pages}/addresses.json`);
  if (!list) return join(folder, "index.html");
  const addresses: SitePage[] = JSON.parse(readFileSync(list, "utf8"));
  const place = path.replace(/(.)\/+$/, "$1");
  const { file } = addresses.find(({ pattern }) => new RegExp(pattern).test(place)) as SitePage;
  return join(folder, pages, file);
}

const hasCompressed = (file: string, headers: IncomingHttpHeaders) =>
  acceptsBrotli(headers) && existsSync(`${file}.br`);

/** Returns the `Cache-Control` header for an address. */
function cachingOf(path: string) {
  if (/^\/(assets|letters)\//.test(path)) return "max-age=31536000, immutable";
  // A replaced picture has the same address, so browsers may keep pictures only briefly.
  return isPicture(path) ? "max-age=60" : "no-cache";
}

/**
 * Sends a file of the preview or the site. Addresses without a file get an HTML page, and missing
 * pictures get a 404. Requests wait until the build has finished.
 */
async function sendFile({ url = "/", headers }: IncomingMessage, response: ServerResponse) {
  const folder = folderOf(headers);
  while (!existsSync(join(folder, ".built"))) await setTimeout(300);
  const path = readPath(url);
  const asked = fileIn(folder, path) || pictureAt(path);
  if (!asked && isPicture(path)) {
    response.writeHead(404).end();
    return;
  }
  const file = asked || pageOf(folder, path, headers);
  const packed = hasCompressed(file, headers);
  response.writeHead(200, {
    "Content-Type": types[extname(file)] ?? "application/octet-stream",
    "Cache-Control": cachingOf(path),
    ...(packed && { "Content-Encoding": "br" }),
  });
  // Fails if the guest leaves or if a new build has removed the file, and then closes both streams.
  await pipeline(createReadStream(packed ? `${file}.br` : file), response).catch(() => {});
}

/**
 * Serves the app's preview, the web site and the sandbox services from one port. With the host
 * "0.0.0.0", other devices in the network can reach them, too.
 */
export function serve(
  sandbox: Sandbox,
  port: number,
  host = "127.0.0.1",
): Promise<{ server: Server; url: string; port: number }> {
  const answer = createListener(sandbox);
  const server = createServer(async (request, response) => {
    try {
      if (sandbox.serves(toSandboxRequest(request))) await answer(request, response);
      else await sendFile(request, response);
    } catch (failure) {
      // An unreadable request mustn't stop the server, nor stay open.
      console.error(failure);
      response.destroy();
    }
  });
  return new Promise((resolve, reject) => {
    server.once("error", (failure: NodeJS.ErrnoException) => {
      if (failure.code === "EADDRINUSE") resolve(serve(sandbox, port + 1, host));
      else reject(failure);
    });
    server.listen(port, host, () => resolve({ server, url: `http://localhost:${port}`, port }));
  });
}
