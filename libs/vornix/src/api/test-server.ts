import { createServer, type IncomingMessage, type ServerResponse } from "node:http";
import type { AddressInfo } from "node:net";

interface ReceivedRequest {
  method?: string;
  url: string;
  headers: IncomingMessage["headers"];
  body: string;
}

/** Starts a server that records its requests. `respondWith` sets its response. */
export async function startTestServer() {
  const received: ReceivedRequest[] = [];
  const state = {
    respond: (_: ReceivedRequest, response: ServerResponse) => sendJSON(response, {}),
  };
  const server = createServer(async (request, response) => {
    const chunks: Buffer[] = [];
    for await (const chunk of request) chunks.push(chunk);
    const { method, url = "", headers } = request;
    const whole = { method, url, headers, body: Buffer.concat(chunks).toString() };
    received.push(whole);
    state.respond(whole, response);
  });
  await new Promise<void>((resolve) => server.listen(0, "127.0.0.1", resolve));
  return {
    url: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    received,
    respondWith(respond: typeof state.respond) {
      state.respond = respond;
    },
    close() {
      server.closeAllConnections();
      server.close();
    },
  };
}

export function sendJSON(response: ServerResponse, body: unknown, status = 200) {
  response.writeHead(status, { "Content-Type": "application/json;charset=UTF-8" });
  response.end(JSON.stringify(body));
}
