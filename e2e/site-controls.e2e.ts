import type { Locator, Page } from "playwright-core";
import { expect, test } from "vitest";
import { checkOut, confirmed, openCart } from "./check-out-on-site";
import { enterContact } from "./enter-details";
import { press } from "./open-app";
import { callFromSite, openSite } from "./open-site";

/** Matches the controls in an ARIA snapshot, except disabled ones, checked radios and open tabs. */
const controlPattern =
  /- (?!radio.*\[checked|.*\[(?:selected|disabled))(button|checkbox|link|radio|switch|tab) "(.+?)"/g;

type Role = "button" | "checkbox" | "link" | "radio" | "switch" | "tab";

/**
 * Presses the controls in `place` one by one, also those that a press has added. Each press must
 * change the page, and the guest must be able to return. Skips controls whose names match `exits`.
 */
async function pressEach(page: Page, place: Locator, exits: RegExp) {
  const address = page.url();
  const words = () => page.locator("body").ariaSnapshot();
  const pressed = new Set<string>();
  for (;;) {
    const controls = [...(await place.ariaSnapshot()).matchAll(controlPattern)].filter(
      ([control, , name]) => !pressed.has(control) && !exits.test(name),
    );
    // Choosing an option can remove other controls, so options come last.
    const next = controls.find(([, role]) => /button|link|tab/.test(role)) ?? controls[0];
    if (!next) return expect(pressed.size).toBeGreaterThan(4);
    const [control, role, name] = next;
    pressed.add(control);

    const before = await words();
    const target = place.getByRole(role as Role, { name, exact: true });
    await target.first().click();
    const hasChanged = async () => {
      const after = await words();
      return after !== before && !after.includes("progressbar");
    };
    await expect.poll(hasChanged, { message: `the answer to ${control}` }).toBe(true);
    expect(await words(), control).not.toMatch(/can't be shown|can't find/);

    if (page.url() !== address) await page.goBack();
    const isBack = async () => {
      const isInReach = (await place.getByText(exits).count()) > 0;
      if (!isInReach) await page.keyboard.press("Escape");
      return isInReach;
    };
    await expect.poll(isBack, { message: `the way back from ${control}` }).toBe(true);
  }
}

test.each([
  ["PQ", 1280, 1002],
  ["DZ", 390, 2002],
])(
  "in %s at %i, each control from the cart to the confirmation has a visible effect",
  async (brand, width, restaurantNum) => {
    const page = await openSite("/menu", width, brand);
    const main = page.getByRole("main");
    const choose = (name: string) => page.getByRole("radio", { name }).last().click();

    await page.getByRole("link", { name: "Minestrone" }).waitFor();
    await callFromSite(page, "PUT", "/api/order/location", { restaurantNum, orderType: 0 });
    await openCart(page);
    const cart = page.getByRole("dialog", { name: "Cart" });
    await pressEach(page, cart, /^(Checkout|Close|Add More|Want)/);

    await checkOut(page);
    await page.getByText("Proceed to payment").waitFor();
    await pressEach(page, main, /^Proceed/);

    await page.getByRole("button", { name: "increase Number of Guests" }).click();
    await page.getByRole("switch", { name: "Is someone else picking up" }).click();
    await choose("No");
    await choose("In the restaurant");
    await press(page, "Proceed to payment");
    await page.getByText("Payment Methods").waitFor();
    await pressEach(page, main, /^(Pay with (?!Gift)|Place Order|Log in|ADD CARD)/);

    await choose("Pay at Restaurant");
    await enterContact(page);
    await page.getByLabel("Phone number", { exact: true }).fill("4075550142");
    await press(page, "Place Order");
    await confirmed(page);
    await pressEach(page, main, /^(Track|Create an account|Back to Top|\(?\d)/);
  },
);
