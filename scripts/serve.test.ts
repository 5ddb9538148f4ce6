/*
 * Sends a malformed `Host` header to a real server, then a good one, to show that the first costs
 * only its own connection.
 */
import { get } from "node:http";
import type { AddressInfo } from "node:net";
import { expect, onTestFinished, test, vi } from "vitest";
import { createSandbox } from "../sandbox/sandbox";
import { serve } from "./serve";

test("an unreadable request gets no response, and the server goes on", async () => {
  const logError = vi.spyOn(console, "error").mockReturnValue();
  const { server } = await serve(createSandbox(), 0);
  onTestFinished(() => {
    logError.mockRestore();
    server.close();
  });
  // Port 0 lets the system choose a free port, so the real number has to come from the server.
  const { port } = server.address() as AddressInfo;
  const request = (host: string) =>
    new Promise((resolve) => {
      // Without a shared agent, each request opens its own connection.
      const options = { path: "/sandbox", port, headers: { host }, agent: false };
      get(options, ({ statusCode }) => resolve(statusCode)).on("error", () => resolve("no answer"));
    });
  expect(await request("not a host")).toBe("no answer");
  expect(logError).toHaveBeenCalledOnce();
  expect(await request("localhost")).toBe(200);
});
