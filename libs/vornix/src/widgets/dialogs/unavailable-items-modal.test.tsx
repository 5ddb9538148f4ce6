// @vitest-environment jsdom
import { fireEvent, screen } from "@testing-library/react";
import { observable, runInAction } from "mobx";
import { expect, test, vi } from "vitest";
import { renderWidget } from "../testing/render-widget";
import LunchIssueModal from "./unavailable-items-modal";

const soup = { id: "row1", productId: "soup" };
const items = [soup, { ...soup, id: "row2" }, { id: "row3", productId: "gone" }];

interface Missing {
  unAvailableItems: typeof items;
  errorMessage: string;
}

/** Creates a menu store with three unavailable rows in the cart. */
function createMenuList(menulistItems = [{ id: "soup", name: "Minestrone" }]) {
  const unavailableItemsModel = observable({
    unavailableProducts: {
      unAvailableItems: items,
      errorMessage: "Only at lunch",
    } as Missing | null,
    get productsID(): string[] {
      return this.unavailableProducts?.unAvailableItems.map(({ productId }) => productId) ?? [];
    },
    displayUnavailableItemIssueModal: true,
    setDisplayUnavailableItemIssueModal(isShown: boolean) {
      this.displayUnavailableItemIssueModal = isShown;
    },
    setUnavailableProducts() {
      this.unavailableProducts = null;
    },
  });
  return {
    menuListModel: { menulistItems },
    unavailableItemsModel,
    handleUnavailableItemsModalCTAClick: vi.fn(async () => {}),
    handleUnavailableItemsModalCancelClick: vi.fn(async () => {}),
  };
}

function open(menuList = createMenuList()) {
  const { store, rerender } = renderWidget(null);
  runInAction(() => Object.assign(store, { menuList }));
  rerender(<LunchIssueModal />);
  return menuList;
}

test("each missing dish is listed once, and continuing removes all rows, even of unknown dishes", () => {
  const menuList = open();
  expect(screen.getAllByText("Minestrone")).toHaveLength(1);
  expect(screen.getByText("quantity: 2")).toBeTruthy();
  expect(screen.getAllByText("Not Available")).toHaveLength(1);
  fireEvent.click(screen.getByText("Continue"));
  expect(menuList.handleUnavailableItemsModalCTAClick).toHaveBeenCalledWith(items);
  expect(menuList.unavailableItemsModel.unavailableProducts).toBeNull();
  expect(screen.queryByRole("dialog")).toBeNull();
});

test.each([
  ["the close icon", () => fireEvent.click(screen.getByRole("button", { name: "Close" }))],
  ["the back action", () => fireEvent.keyDown(document, { key: "Escape" })],
])("%s cancels the change", (_name, leave) => {
  const menuList = open();
  leave();
  expect(menuList.handleUnavailableItemsModalCancelClick).toHaveBeenCalledOnce();
  expect(menuList.handleUnavailableItemsModalCTAClick).not.toHaveBeenCalled();
  expect(screen.queryByRole("dialog")).toBeNull();
});

test("nothing is shown before the menu has loaded", () => {
  open(createMenuList([]));
  expect(screen.queryByRole("dialog")).toBeNull();
});
