/*
 * Drives a dish's page through its choices: nested choices in a dialog, a required choice left
 * out, a temperature scale that is dragged, and pictures of the choices in six brands. `openDish`
 * opens the dish as a returning guest and waits for the add button, so a test starts on a page
 * that has rendered. The tests then act through roles and visible text, and save screenshots under
 * `artefacts`.
 */
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { dishId } from "../sandbox/world/menu/catalogue";
import { artefacts, openAsReturningGuest } from "./open-app";

const addButton = (page: Page) => page.getByRole("button", { name: /ADD TO CART/i });
/**
 * A plain string matches any part of a name, so several checkboxes can fit. `first()` takes the
 * earliest one, because an action on several matches would fail.
 */
const option = (page: Page, name: string) => page.getByRole("checkbox", { name }).first();
const choicesFor = (page: Page, name: string) =>
  page.getByRole("button", { name: `choices for ${name}` });

async function openDish(dish: string, brand = "PQ") {
  const page = await openAsReturningGuest(brand, `/menu/dishes/${dishId(dish)}`);
  await addButton(page).waitFor();
  return page;
}

test("a choice opens its own choices, and a sold-out one can't be chosen", async () => {
  const page = await openDish("lasagna");
  await option(page, "Alfredo").click();
  await option(page, "Soup").click();
  const sheet = page.getByRole("dialog", { name: "Soup" });
  const soldOut = sheet.getByRole("checkbox", { name: "Sausage & kale" });
  // A forced click doesn't wait until the option is in its place, but `hover()` does.
  await soldOut.hover();
  // `force` skips the check that the option is enabled, so the click is sent even to a disabled
  // one and the next line can show that it had no effect.
  await soldOut.click({ force: true });
  expect(await soldOut.isChecked()).toBe(false);
  await sheet.getByRole("checkbox", { name: "Minestrone" }).click();
  await page.screenshot({ path: `${artefacts}/choice-within.png` });
  await sheet.getByRole("button", { name: "close" }).click();
  await sheet.waitFor({ state: "detached" });
  await page.getByText("Soup, Minestrone").waitFor();

  // Opening the cart keeps the choices.
  await page.getByRole("button", { name: "increase quantity" }).click();
  await page.getByRole("button", { name: "cart", exact: true }).click();
  await page.getByRole("button", { name: "Explore Menu" }).waitFor();
  await page.goBack();
  await page.getByText("Soup, Minestrone").waitFor();

  // Start listening before the clicks, or the request could be sent unnoticed. The promise is
  // awaited only after CONFIRM, which has to be pressed first.
  const isAdding = page.waitForRequest(
    (request) => request.method() === "POST" && /order\/cart/.test(request.url()),
  );
  await addButton(page).click();
  await page.getByRole("button", { name: "CONFIRM" }).click();
  // The quantity is the initial 1 plus one increase, and it outlived the visit to the cart. In the
  // ids, the soup is followed by the choice made within it. The sauce comes last although it was
  // clicked first, so the order of clicks doesn't decide the order of ids.
  expect((await isAdding).postDataJSON()).toMatchObject({
    quantity: 2,
    selectedIds: "starter:soup,starter.soup.soup-kind:minestrone,sauce:alfredo",
  });
});

test("adding a dish without a required choice scrolls to that choice", async () => {
  const page = await openDish("ribeye", "MQ");
  await page.getByRole("radio", { name: /12 oz/ }).click();
  await addButton(page).click();
  const message = page.getByText("Oops! You forgot to add temperature").first();
  // The page scrolls until the message is at the top, below its group's heading.
  await expect.poll(async () => (await message.boundingBox())?.y).toBeGreaterThan(60);
  // Polling is needed because the position changes while the page scrolls. The box is measured
  // from the top of the window, so a message at 120 passes both checks, while one still at 700 is
  // measured again.
  await expect.poll(async () => (await message.boundingBox())?.y).toBeLessThan(200);
  await page.screenshot({ path: `${artefacts}/choice-missing.png` });
});

test("sliding the temperature chooses it, and the page doesn't scroll meanwhile", async () => {
  const page = await openDish("ribeye", "MQ");
  await page.getByRole("radio", { name: /12 oz/ }).click();
  const scale = page.getByRole("slider", { name: "Temperature" });
  // The mouse moves to window coordinates and doesn't scroll by itself, so the scale must be in
  // view before its stops are measured.
  await scale.scrollIntoViewIfNeeded();
  // Returns the vertical centre of a stop: with a top of 300 and a height of 40, that is 320.
  const middleOf = async (name: string) => {
    const stop = await page.getByRole("radio", { name, exact: true }).boundingBox();
    return (stop?.y ?? 0) + (stop?.height ?? 0) / 2;
  };
  // Finds the nearest ancestor whose content is over 500 pixels taller than its box, and returns
  // its `overflow-y`. Content of 1400 in a box of 800 qualifies, as 1400 > 1300; smaller overflows
  // are passed over. Without such an ancestor the result is undefined, and both polls below would
  // fail.
  const canScroll = () =>
    scale.evaluate((element) => {
      for (let node = element.parentElement; node; node = node.parentElement) {
        if (node.scrollHeight > node.clientHeight + 500) return getComputedStyle(node).overflowY;
      }
    });
  const x = ((await scale.boundingBox())?.x ?? 0) + 20;
  await page.mouse.move(x, await middleOf("Medium"));
  await page.mouse.down();
  // Five steps send moves between the two stops, as a real drag does, instead of one jump.
  await page.mouse.move(x, await middleOf("Well Done"), { steps: 5 });
  // This must be checked while the button is still down, since releasing it makes the page
  // scrollable again.
  await expect.poll(canScroll).toBe("hidden");
  await page.mouse.up();
  await expect.poll(canScroll).toBe("auto");
  expect(await page.getByRole("radio", { name: "Well Done" }).isChecked()).toBe(true);
  await page.getByText("The kitchen suggests Medium Well instead.").waitFor();
  await page.screenshot({ path: `${artefacts}/choice-temperature.png` });
});

test.each(["PQ", "DZ", "QN", "A38", "NQ", "JX"])(
  "brand %s shows the choices of a dish",
  async (brand) => {
    const page = await openDish("pork-chop", brand);
    await option(page, "Side salad").click();
    // Brings the heading to the top of the window, so that the picture shows the choices below it.
    await page.getByText("First side").evaluate((heading) => heading.scrollIntoView());
    await page.waitForLoadState("networkidle");
    await page.screenshot({ path: `${artefacts}/choices-${brand}.png` });
    await choicesFor(page, "Side salad").click();
    await page.getByRole("dialog", { name: "Side salad" }).getByText("Ranch").click();
    await page.screenshot({ path: `${artefacts}/choices-within-${brand}.png` });
  },
);
