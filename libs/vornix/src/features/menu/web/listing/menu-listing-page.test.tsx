// @vitest-environment jsdom
import { act, fireEvent, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { renderInMenu } from "../../testing/render-in-menu";
import { MenuListingPage } from "./menu-listing-page";

vi.mock("./menu-page-body", () => ({ MenuPageBody: () => "Our dishes" }));

test("a menu that failed to load has a button to retry", async () => {
  const { store, view } = await renderInMenu(<MenuListingPage />);
  expect(view.container.textContent).toBe("Our dishes");
  act(() => store.menuListModel.setCategories([]));
  fireEvent.click(await screen.findByRole("button", { name: "TRY AGAIN" }));
  await screen.findByText("Our dishes");
});
