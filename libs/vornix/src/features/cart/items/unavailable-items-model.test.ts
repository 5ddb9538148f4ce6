import { expect, it } from "vitest";
import { LocationTimeUIError } from "vornix/api/errors/ui-error";
import { createMemoryPlatform } from "vornix/core/testing/memory-platform";
import { PlatformType } from "vornix/foundation/platform-type";
import { UnavailableItemsModel } from "./unavailable-items-model";

const refused = [
  { id: "ci1", productId: "soup", displayName: "Soup" },
  { id: "ci2", productId: "soup", displayName: "Soup" },
];

it("opens the dialog on the cart's screen only for errors that name unavailable items", () => {
  const visited: string[] = [];
  const openModel = (PLATFORM_TYPE: PlatformType) => {
    const navigateToRoute = (path: string) => void visited.push(path);
    return new UnavailableItemsModel(
      createMemoryPlatform({ PLATFORM_TYPE, navigateToRoute }).platform,
    );
  };
  const failure = (statusMessage: string, unavailableItems?: object[]) =>
    new LocationTimeUIError({
      isAxiosError: true,
      response: { data: { statusMessage, unavailableItems } },
    });

  const model = openModel(PlatformType.APP);
  for (const other of [failure("Closed"), failure("Closed", []), failure("", refused)]) {
    expect(model.submitErrorHandler(other)).toBe(false);
  }
  expect([model.unavailableProducts, visited]).toEqual([null, []]);

  expect(model.submitErrorHandler(failure("Not at lunch", refused))).toBe(true);
  expect(model.displayUnavailableItemIssueModal).toBe(true);
  expect(model.unavailableProducts?.errorMessage).toBe("Not at lunch");
  expect(model.productsID).toEqual(["soup", "soup"]);
  model.setUnavailableProducts(null, null);
  expect(model.productsID).toBeUndefined();

  openModel(PlatformType.WEB).submitErrorHandler(failure("Not at lunch", refused));
  expect(visited).toEqual(["/Cart"]);
});
