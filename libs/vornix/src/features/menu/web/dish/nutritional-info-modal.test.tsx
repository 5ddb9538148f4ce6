// @vitest-environment jsdom
import { act } from "@testing-library/react";
import { expect, test } from "vitest";
import { renderInMenu } from "../../testing/render-in-menu";
import { NutritionalInfoModal } from "./nutritional-info-modal";

test("leaving a dish's page closes its nutrition facts, so that the next dish opens without", async () => {
  const { store, view } = await renderInMenu(<NutritionalInfoModal />);
  act(() => store.menuDetailModel.setShowNutritionalInfo(true));
  view.unmount();
  expect(store.menuDetailModel.showNutritionalInfo).toBe(false);
});
