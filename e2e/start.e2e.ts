import { expect, test } from "vitest";
import { artefacts, openApp } from "./open-app";

test("the app opens in a brand", async () => {
  const page = await openApp("/?brand=DZ");
  await page.getByText("Hello").waitFor();
  expect(await page.title()).toBe("Dunmarrow");
  await page.screenshot({ path: `${artefacts}/start.png` });
});
