import { execFile, spawn } from "node:child_process";
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { createInterface } from "node:readline";
import { promisify } from "node:util";
import type { Page } from "playwright-core";
import { expect, inject, onTestFinished, test } from "vitest";
import { bin, root } from "../scripts/lib/prepare.mjs";
import { artefacts, fillSignIn, newMember, openPage, press } from "./open-app";
import { openSite } from "./open-site";

/**
 * Builds and serves the example of `docs/own-pages.md` in a new folder. Within the project, it finds
 * all packages without an installation. Returns the server's address.
 */
async function serveExample() {
  const folder = mkdtempSync(join(artefacts, "own-page-"));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  const text = readFileSync(join(root, "docs/own-pages.md"), "utf8");
  for (const [, name, code] of text.matchAll(/^### `(\S+)`\s+```\w+\n(.*?)^```/gms))
    writeFileSync(join(folder, name), code);

  const env = { ...process.env, NODE_ENV: "production" as const, SANDBOX_ADDRESS: inject("url") };
  await promisify(execFile)(bin("vite"), ["build", "--logLevel", "error"], { cwd: folder, env });
  const server = spawn(bin("vite"), ["preview"], { cwd: folder, env: { ...env, NO_COLOR: "1" } });
  onTestFinished(() => void server.kill());
  for await (const line of createInterface(server.stdout)) {
    const [address] = /http:\S+/.exec(line) ?? [];
    if (address) return address;
  }
  throw new Error("The example isn't served.");
}

/** Logs out, and expects one reload, after which the guest's cards are gone. */
async function logOut(page: Page) {
  const cards = page.getByText("Ana Ortega");
  await cards.first().waitFor();
  let loads = 0;
  page.on("request", (request) => request.isNavigationRequest() && loads++);
  await press(page, "Log Out");
  await page.getByText("Please sign in to see your account.").waitFor();
  expect([await cards.count(), loads]).toEqual([0, 1]);
}

test("the documented page uses its settings, checks a gift card, and removes the guest at logout", async () => {
  const baseURL = await serveExample();
  const page = await openPage({ baseURL, viewport: { width: 1280, height: 800 } });
  const failures: Error[] = [];
  page.on("pageerror", (failure) => failures.push(failure));
  await page.route("https://www.google.com/recaptcha/api.js?*", async (route) =>
    route.fulfill({ response: await route.fetch({ url: `${inject("url")}/DZ/recaptcha.js` }) }),
  );
  await page.goto("/customer-service/express-checkout-settings");
  await page.getByRole("textbox", { name: "Email" }).fill(await newMember());
  await page.getByRole("textbox", { name: "Password" }).fill("Welcome1!");
  await press(page, "Log In");
  const careers = page.getByRole("link", { name: "Careers" });
  expect(await careers.getAttribute("href")).toBe("https://careers.example.com/");

  await press(page, "Add new gift card");
  await page.getByLabel("enter gift card number").fill("6006491000000100");
  await page.getByLabel("Enter gift card pin").fill("1234");
  await press(page, "CHECK BALANCE");
  await page.getByLabel("I’m not a robot").click();
  await page.getByRole("dialog").getByText("$100.00").waitFor();
  await page.screenshot({ path: `${artefacts}/own-page.png` });

  await page.reload();
  await logOut(page);
  expect(failures).toEqual([]);
  // The build takes minutes on a busy machine.
}, 600_000);

test("the web site removes the guest from the page at logout", async () => {
  const page = await openSite("/customer-service/express-checkout-settings", 1280);
  await page.getByRole("button", { name: "LOG IN" }).first().click();
  await fillSignIn(page);
  await logOut(page);
});
