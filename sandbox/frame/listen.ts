import {
  createServer,
  type IncomingHttpHeaders,
  type IncomingMessage,
  type ServerResponse,
} from "node:http";
import type { AddressInfo } from "node:net";
import { promisify } from "node:util";
import { brotliCompress, constants } from "node:zlib";
import type { Sandbox } from "../sandbox";
import type { SandboxRequest, SandboxResponse } from "./http";

/** Converts Node's request to a sandbox request without a body. */
export const toSandboxRequest = ({
  method = "GET",
  url = "/",
  headers,
}: IncomingMessage): SandboxRequest => ({
  method,
  url,
  headers: Object.fromEntries(
    Object.entries(headers).map(([name, value]) => [name, String(value)]),
  ),
});

export const acceptsBrotli = ({ "accept-encoding": encodings = "" }: IncomingHttpHeaders) =>
  /\bbr\b/.test(String(encodings));

/** Compresses with quality 5, which is much faster than the default, and nearly as effective. */
const pack = (body: Buffer) =>
  promisify(brotliCompress)(body, { params: { [constants.BROTLI_PARAM_QUALITY]: 5 } });

/** Returns a listener for Node's HTTP server. It allows requests from pages of other origins. */
export const createListener =
  (sandbox: Sandbox) => async (request: IncomingMessage, response: ServerResponse) => {
    const { method, url, headers } = toSandboxRequest(request);
    const shared = crossOrigin(headers);
    if (method === "OPTIONS") {
      response.writeHead(204, shared).end();
      return;
    }
    try {
      const chunks: Buffer[] = [];
      for await (const chunk of request) chunks.push(chunk);
      const body = Buffer.concat(chunks).toString();
      const result = await sandbox.handle({ method, url, headers, body });
      const text = Buffer.from(result.body, encodingOf(result));
      const packed = text.length > 1000 && acceptsBrotli(headers) && (await pack(text));
      const encoding = packed ? { "content-encoding": "br" } : {};
      response
        .writeHead(result.status, { ...shared, ...result.headers, ...encoding })
        .end(packed || text);
    } catch {
      request.socket.destroy();
    }
  };

/** Map tiles are binary: each character of the body is one byte. */
const encodingOf = ({ headers }: SandboxResponse) =>
  headers["content-type"]?.includes("protobuf") ? "latin1" : "utf8";

const crossOrigin = ({
  origin,
  "access-control-request-headers": names,
}: Record<string, string>): Record<string, string> =>
  origin
    ? {
        "access-control-allow-origin": origin,
        "access-control-allow-credentials": "true",
        "access-control-allow-methods": "GET, POST, PUT, DELETE",
        ...(names ? { "access-control-allow-headers": names } : {}),
        vary: "Origin",
      }
    : {};

export async function listen(sandbox: Sandbox, port: number, host: string) {
  const server = createServer(createListener(sandbox));
  await new Promise<void>((resolve, reject) => {
    server.once("error", reject);
    server.listen(port, host, resolve);
  });
  return {
    url: `http://${host}:${(server.address() as AddressInfo).port}`,
    close() {
      server.closeAllConnections();
      server.close();
    },
  };
}
