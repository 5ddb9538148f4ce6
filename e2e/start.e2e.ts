import { expect, test } from "vitest";
import { artefacts, openApp } from "./open-app";

test("a new guest sees the introduction of the brand", async () => {
  const page = await openApp("/?brand=DZ");
  await page.getByRole("button", { name: "GET STARTED" }).waitFor();
  expect(await page.title()).toBe("Dunmarrow");
  await page.screenshot({ path: `${artefacts}/start.png` });
});
