import { mkdirSync } from "node:fs";
import {
  type Browser,
  type BrowserContextOptions,
  type CDPSession,
  chromium,
  type Page,
} from "playwright-core";
import { afterAll, beforeAll, inject, onTestFailed } from "vitest";
import { setClockAhead } from "./clock";

export const artefacts = `${import.meta.dirname}/../artefacts/pictures`;
mkdirSync(artefacts, { recursive: true });

let browser: Browser;

beforeAll(async () => {
  browser = await chromium.launch({
    executablePath: process.env.CHROMIUM_PATH,
    args: ["--disable-gpu", "--disable-background-networking"],
  });
});
afterAll(() => browser.close());

/** The storage of a phone on which the introduction is done and the permissions are granted. */
const storageOf = (brand: string) => ({
  [`${brand}:local:APP_FIRST_USE`]: "N",
  [`${brand}:phone:state`]: JSON.stringify({ location: "granted", notifications: "granted" }),
});

export const returningGuest = storageOf("PQ");

type Prepare = (page: Page) => Promise<unknown>;

/**
 * Opens a page in a new browser context, with the tests' clock. Animations are reduced, because
 * clicks can miss elements that move.
 */
export async function openPage(options: BrowserContextOptions): Promise<Page> {
  const context = await browser.newContext({ reducedMotion: "reduce", ...options });
  await context.addInitScript(setClockAhead, inject("clockAhead"));
  const page = await context.newPage();
  // A page that hangs can be paused only if its debugger was enabled before.
  const devtools = await context.newCDPSession(page);
  await devtools.send("Debugger.enable");
  onTestFailed(({ task }) => reportFailure(page, devtools, task.name));
  await acceptNextTime(page);
  return page;
}

/**
 * Accepts the next pickup time if the app offers it, because the first one may pass during a test.
 */
function acceptNextTime(page: Page) {
  const press = (name: string | RegExp) => page.getByRole("button", { name }).click();
  return page.addLocatorHandler(page.getByText("Proceed to Checkout"), async () => {
    await press("OK");
    await press(/^Checkout/);
  });
}

async function reportFailure(page: Page, devtools: CDPSession, test: string) {
  const words = page.locator("body").ariaSnapshot({ timeout: 5000 });
  const content = await words.catch(() => hangingCalls(devtools));
  console.log(`"${test}" ended at ${page.url()}\n${content.slice(-3000)}`);
  const name = test.replace(/\W+/g, "-").slice(0, 60);
  await page.screenshot({ path: `${artefacts}/failed/${name}.png`, timeout: 5000 });
}

/** Describes the call stack of a page that hangs. */
async function hangingCalls(devtools: CDPSession): Promise<string> {
  const calls = new Promise<string>((resolve) => {
    devtools.once("Debugger.paused", ({ callFrames }) => {
      const places = callFrames.map(({ functionName, url, location }) => {
        return `${functionName} ${url}:${location.lineNumber + 1}:${location.columnNumber}`;
      });
      resolve(places.slice(0, 30).join("\n"));
    });
  });
  const silence = new Promise<string>((resolve) => setTimeout(resolve, 5000, "outside its code"));
  void devtools.send("Debugger.pause").catch(() => {});
  const place = await Promise.race([calls, silence]);
  void devtools.send("Debugger.resume").catch(() => {});
  return `The page doesn't answer, and is in\n${place}`;
}

/** Opens the app on a new phone, with a new session. */
export async function openApp(address = "/", prepare?: Prepare): Promise<Page> {
  const viewport = { width: 390, height: 844 };
  const page = await openPage({ viewport, hasTouch: true, baseURL: inject("url") });
  await prepare?.(page);
  await page.goto(address);
  return page;
}

/** A page, or a frame in it. */
type Phone = Pick<Page, "getByRole" | "getByText" | "getByTitle">;

export const press = (page: Phone, choice: string) =>
  page.getByRole("button", { name: choice, exact: true }).click();

/**
 * Chooses pickup in the dialog that offers delivery, and waits until the dialog has closed. Until
 * then, it could take the next click.
 */
export async function declineDelivery(page: Page) {
  await page.getByRole("dialog").getByRole("button", { name: "Pickup" }).click();
  await page.getByText("Choose your Order Type").waitFor({ state: "detached" });
}

/** Opens the app for the first time, and leaves its introduction. */
export async function getStarted(address: string): Promise<Page> {
  const page = await openApp(address);
  await press(page, "Allow");
  await press(page, "Allow");
  await page.getByRole("button", { name: "GET STARTED" }).click();
  return page;
}

/** Opens the app for the first time, and goes through the introduction to its tabs. */
export async function openTabs(address = "/"): Promise<Page> {
  const page = await getStarted(address);
  await page.getByRole("tab", { name: "Home" }).waitFor();
  return page;
}

export function openAsReturningGuest(
  brand = "PQ",
  address = "/",
  prepare?: Prepare,
): Promise<Page> {
  const separator = address.includes("?") ? "&" : "?";
  return openApp(`${address}${separator}brand=${brand}`, async (page) => {
    await prepare?.(page);
    await page.addInitScript((stored) => {
      for (const [key, text] of Object.entries(stored)) {
        if (localStorage.getItem(key) === null) localStorage.setItem(key, text);
      }
    }, storageOf(brand));
  });
}

/**
 * Adds a member for one test, and returns the e-mail address. Tests run at the same time, and a
 * member's sessions share one order.
 */
export async function newMember(): Promise<string> {
  const response = await fetch(`${inject("url")}/sandbox/members`, { method: "POST" });
  return ((await response.json()) as { email: string }).email;
}

/** Signs in on the group's hosted page, from the "More" tab. */
export async function signIn(page: Phone, email?: string, password?: string) {
  await page.getByRole("tab", { name: "More" }).click();
  await page.getByText("LOG IN", { exact: true }).click();
  await enterAccount(page, email, password);
}

/** Signs in on the open hosted page, and passes the phone's biometric check. */
export async function enterAccount(page: Phone, email?: string, password?: string) {
  await fillSignIn(page, email, password);
  await press(page, "Recognised");
}

/** Returns the frame with the hosted page's form once it can be clicked. */
export async function signInForm(page: Phone) {
  const frame = page.getByTitle("Sign in");
  await frame.click({ trial: true });
  return frame.contentFrame();
}

/** Signs in on the open hosted page, as a new member unless an e-mail address is given. */
export async function fillSignIn(page: Phone, email?: string, password = "Welcome1!") {
  const form = await signInForm(page);
  await form.getByLabel("E-mail").fill(email ?? (await newMember()));
  await form.getByLabel("Password").fill(password);
  await form.getByRole("button", { name: "Sign in" }).click();
}

/** Creates an account on the group's hosted page, from the "More" tab. */
export async function createAccount(page: Phone) {
  await page.getByRole("tab", { name: "More" }).click();
  await page.getByText("LOG IN", { exact: true }).click();
  await fillSignUp(page);
}

/** Creates an account on the open hosted page, and passes the phone's biometric check. */
export async function fillSignUp(page: Phone) {
  const form = await signInForm(page);
  await form.getByRole("link", { name: "Create an account" }).click();
  await form.getByLabel("First name").fill("Kim");
  await form.getByLabel("Last name").fill("Reyes");
  await form.getByLabel("E-mail").fill(`kim.${String(Math.random()).slice(2)}@example.com`);
  await form.getByLabel("Password").fill("Welcome1!");
  await form.getByRole("button", { name: "Create account" }).click();
  await press(page, "Recognised");
}
