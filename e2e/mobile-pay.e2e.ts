/*
 * Pays restaurant checks in the app and on the brand's site, reached by a link, a typed code or a
 * scanned one. The app tests go through `openCheck` or the "More" tab, and `payByCard` fills the
 * whole card form each time, since a declined card means a second attempt. The site tests use
 * `openSite`; `openPay` also changes the brand's settings on their way to the page, to test rules
 * that the sandbox doesn't set by itself.
 */
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import { artefacts, fillSignIn, openAsReturningGuest } from "./open-app";
import { openSite } from "./open-site";

const picture = (page: Page, name: string) =>
  page.screenshot({ path: `${artefacts}/mobile-pay-${name}.png` });
/**
 * Takes the first match, because a name can occur on more than one button.
 */
const press = (page: Page, name: string) =>
  page.getByRole("button", { name, exact: true }).first().click();

/** Returns the opacity of a text, including that of its parents. */
const opacityOf = (page: Page, text: string) =>
  page.getByText(text).evaluate((element) => {
    let opacity = 1;
    // A child's computed opacity doesn't include its parents', so the values are multiplied up to
    // the root. A text at 1 in a parent at 0.5 gives 0.5.
    for (let node: Element | null = element; node; node = node.parentElement) {
      opacity *= Number(getComputedStyle(node).opacity);
    }
    return opacity;
  });

async function openCheck(brand: string, code: string) {
  // The brand is appended to this address with "&", since it already has a query.
  const page = await openAsReturningGuest(brand, `/pay?paymentCode=${code}`);
  await page.getByText("Payment Methods").waitFor();
  return page;
}

async function payByCard(page: Page, number: string) {
  await page.getByLabel("Card Number*").fill(number);
  await page.getByLabel("Name on Card*").fill("Ana Ortega");
  await page.getByLabel("expiry month and year").fill("12/35");
  await page.getByLabel("CVV*").fill("737");
  await page.getByLabel("Billing Zip/Postal Code*").fill("32801");
  await press(page, "Pay");
}

test("a check is paid by gift card, and the rest by a second card after the first is declined", async () => {
  // The last five digits of the time give each run its own check, as the test leaves it paid. A
  // time that ends in 12345 gives 100200412345.
  const code = `1002004${String(Date.now()).slice(-5)}`;
  const page = await openCheck("PQ", code);
  await picture(page, "check");
  await page.getByText("Pay with Gift Card").click();
  await page.getByLabel("enter gift card number").fill("6006491000000025");
  await page.getByLabel("Enter gift card pin").fill("1234");
  await press(page, "ADD CARD");
  await press(page, "I’m not a robot");
  // The card form closes once the gift card is accepted, and only then does the rest of the check
  // get its payment.
  await page.getByLabel("enter gift card number").waitFor({ state: "detached" });

  await page.getByText("Credit/Debit Card").click();
  // This first attempt stops at the missing e-mail address. The card is sent, and declined, only
  // when "Pay" is pressed again below.
  await payByCard(page, "4000003000000402");
  // The receipt needs an e-mail address.
  await page.getByText("Please enter the email address field").waitFor();
  await press(page, "OK");
  await page.getByLabel("Email*").fill("ana@example.com");
  await press(page, "Pay");
  // Playwright counts a transparent text as visible, so waiting for the text alone could give a
  // picture of a half-faded screen.
  await expect.poll(() => opacityOf(page, "Card ending in 0402")).toBe(1);
  await picture(page, "refused");
  await press(page, "Back to Payment");
  await page.getByText("Back to Payment").waitFor({ state: "detached" });
  // The gift card must still be applied after the refusal, so that the second card pays only the
  // rest.
  await page.getByText("Gift Card ending in 0025").waitFor();
  await picture(page, "rest");

  // The form is filled in again with another card, but the e-mail address isn't: the receipt at
  // the end shows that it was kept.
  await payByCard(page, "4000003000001111");
  await page.getByText("Payment Complete").waitFor();
  await picture(page, "paid");
  await page.getByText("Email sent to ana@example.com").waitFor();

  // A paid check can't be paid again.
  await page.goto(`/pay?paymentCode=${code}&brand=PQ`);
  await page.getByText(/Check has been paid/).waitFor();
  // `count` doesn't wait, so it is meaningful only after the message above has appeared.
  expect(await page.getByText("Payment Methods").count()).toBe(0);
});

test("a check opens by typing its code if the camera isn't allowed, else by scanning it", async () => {
  const page = await openAsReturningGuest("DZ");
  await page.getByRole("tab", { name: "More" }).click();
  await page.getByText("Mobile Pay", { exact: true }).click();
  await page.getByText("Scan QR Code").click();
  // Refusing the camera brings up the way to type the code instead.
  await press(page, "Don’t Allow");
  await page.getByText("Pay using pay code on the check").click();
  await page.getByLabel("Payment Code*").fill("100200300002");
  await press(page, "look up the check");
  // In the sandbox, a part of this check is already paid.
  await page.getByText("The check has been partially paid.").waitFor();
  await press(page, "Ok");
  await page.getByText("Re-enter Payment Code").click();

  // A second page has its own browser context and storage, so the refused camera permission
  // doesn't carry over.
  const other = await openAsReturningGuest("DZ", "/pay");
  await other.getByText("Scan QR Code").click();
  await press(other, "Allow");
  await other
    .getByLabel("What the code says")
    .fill("https://www.dunmarrow.example/table-pay?t=table0014sandbox0001&from=table");
  await press(other, "Scan");
  await other.getByText("Center-Cut Sirloin").waitFor();
  await picture(other, "items");
  await press(other, "Continue to Payment");
  await other.getByText("Payment Methods").waitFor();
  // Leaving the payment asks first, and "Return to Payment" must bring the same screen back.
  await press(other, "go back");
  await press(other, "Return to Payment");
  await other.getByText("Payment Methods").waitFor();
});

/** Opens the site's payment page with other settings of the brand. */
async function openPay(rules: Partial<AppAttributes>) {
  // Another page of the site opens first: its address gives the host, and the route can be set
  // before the payment page asks for its settings.
  const page = await openSite("/eclub", 390);
  const { host } = new URL(page.url());
  await page.route(/config\/appinit/, async (route) => {
    const request = route.request();
    // `route.fetch()` can't resolve the brand's host, so the path names the brand.
    const url = request.url().replace("//pq.", "//").replace("/api/", "/PQ/api/");
    const response = await route.fetch({ url, headers: await request.allHeaders() });
    // The request went to the host without "pq.", so the addresses in the response lack it as
    // well. With the host pq.site, each "site" in the text becomes "pq.site", which keeps the
    // page's later calls on the brand's host.
    const text = (await response.text()).replaceAll(host.replace("pq.", ""), host);
    const settings = JSON.parse(text);
    // Only the given settings change; the others stay as the sandbox sent them.
    Object.assign(settings.appConfigData, rules);
    await route.fulfill({ response, json: settings });
  });
  await page.goto("/pay?paymentCode=100200300001");
  return page;
}

test("on the site, a typed code opens the check, and the arrow returns to the code and then home", async () => {
  const page = await openSite("/pay", 390);
  await picture(page, "site-code");
  // Five digits are too few for a code. The error must leave the field usable, as the next code
  // goes into it.
  await page.getByLabel("Payment Code*").fill("12345");
  await press(page, "PAY");
  await page.getByText(/^Invalid Payment code/).waitFor();
  await page.getByLabel("Payment Code*").fill("100200300001");
  await press(page, "PAY");
  await page.getByText("Payment Methods").waitFor();
  // Going back to the code reloads the page.
  const reload = page.waitForEvent("load");
  // The wait for the load event began before this press, because a quick reload could otherwise be
  // over unnoticed.
  await press(page, "Go back");
  await reload;
  await page.getByLabel("Payment Code*").waitFor();
  await press(page, "Go back");
  await page.waitForURL("**/home");
});

test("on the site, a check opens after the login if the brand requires one", async () => {
  const page = await openPay({ isWebMobilePayLoginEnforced: true });
  await press(page, "Log in");
  // Only the form is filled in: unlike the app, the site has no biometric check to pass.
  await fillSignIn(page);
  await page.getByText("Payment Methods", { exact: true }).waitFor();
  // The check can show behind the login dialog, so the test also waits for the dialog to close.
  await page.getByRole("dialog").waitFor({ state: "detached" });
});

test("on the site, a brand without Mobile Pay asks guests to pay their server", async () => {
  const page = await openPay({ isWebMobilePayEnabled: false });
  await page.getByText("Please contact your server to pay your check.").waitFor();
});
