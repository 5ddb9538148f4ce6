import { expect, test } from "vitest";
import { dishId } from "../sandbox/world/menu/catalogue";
import { artefacts } from "./open-app";
import { callFromSite, openSite, widths } from "./open-site";

test.each(widths)(
  "at %i, guests choose a steak's options and the options of its sides",
  async (width) => {
    const path = `/menu/dishes/${dishId("ribeye")}`;
    const page = await openSite(path, width, "QN");
    const button = (name: string | RegExp) => page.getByRole("button", { name });
    const option = (name: string) => page.getByRole("checkbox", { name }).first();
    const picture = (name: string) =>
      page.screenshot({ path: `${artefacts}/site-choices-${name}-${width}.png` });
    await button(/add to cart/i).waitFor();
    await callFromSite(page, "PUT", "/api/order/location", { restaurantNum: "5001", orderType: 0 });
    await page.reload();

    await page.getByRole("radio", { name: /^8 oz/ }).click();
    await option("Side salad").click();
    await button("choices for Side salad").press("Enter");
    await option("Ranch").click();
    await picture("within");
    await button("close").press("Enter");
    await page.getByText("Side salad, Ranch").waitFor();
    await option("Ranch").waitFor({ state: "hidden" });

    await option("Potatoes").click();
    await button("choices for Potatoes").click();
    // The page may still be scrolling to the opened options, and a click would miss.
    await button("choices for Baked").press("Enter");
    await option("Bacon").click();
    await picture("deeper");
    await page.keyboard.press("Escape");

    await button(/^on top/i).click();
    await option("Mushrooms").click();
    await button(/^\$60.47.*add to cart/i).click();

    const message = page.getByText("Oops! You forgot to add temperature");
    await expect.poll(async () => (await message.boundingBox())?.y).toBeGreaterThan(90);
    await expect.poll(async () => (await message.boundingBox())?.y).toBeLessThan(250);
    await picture("missing");
    await page.getByRole("radio", { name: "Medium", exact: true }).click();
    await button(/add to cart/i).click();

    const isAdding = page.waitForRequest(
      (request) => request.method() === "POST" && /order\/cart/.test(request.url()),
    );
    await button("Confirm and add to cart").click();
    expect((await isAdding).postDataJSON().selectedIds.split(",").sort()).toEqual([
      "first-side.potatoes.potato-kind.baked.potato-top:bacon",
      "first-side.potatoes.potato-kind:baked",
      "first-side:potatoes",
      "steak-top:mushrooms",
      "temperature:medium",
    ]);
  },
);
