import { get } from "node:http";
import type { AddressInfo } from "node:net";
import { expect, onTestFinished, test, vi } from "vitest";
import { createSandbox } from "../sandbox/sandbox";
import { serve } from "./serve";

test("who asks for what can't be read ends it for nobody else", async () => {
  const complain = vi.spyOn(console, "error").mockReturnValue();
  const { server } = await serve(createSandbox(), 0);
  onTestFinished(() => {
    complain.mockRestore();
    server.close();
  });
  const { port } = server.address() as AddressInfo;
  const ask = (host: string) =>
    new Promise((resolve) => {
      const options = { path: "/sandbox", port, headers: { host }, agent: false };
      get(options, ({ statusCode }) => resolve(statusCode)).on("error", () => resolve("no answer"));
    });
  expect(await ask("not a host")).toBe("no answer");
  expect(complain).toHaveBeenCalledOnce();
  expect(await ask("localhost")).toBe(200);
});
