import { beforeAll, expect } from "vitest";
import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { wait } from "vornix/core/testing/bad-network";
import { type CartItemRow, cartRow } from "vornix/features/cart/items/cart-rows";
import { openCheckout, waysToPay } from "vornix/features/checkout/testing/checkout-guest";
import { changeSize } from "vornix/features/menu/item/change-size";
import type { MenuDetailModel } from "vornix/features/menu/item/menu-detail-model";
import type { ConfigOptionView, ConfigPropertyViewData } from "vornix/features/menu/item/views";
import { submitDish } from "vornix/features/menu/item-page/order/submit-dish";
import { detailModelOf, type ItemPlace } from "vornix/features/menu/item-page/place";
import type { MenuList } from "vornix/features/ordering/menu-list";
import { pageStores } from "vornix/features/page-stores";
import { orderAt } from "vornix/features/restaurants/search/choose-restaurant";
import { inBackground } from "vornix/foundation/guards/in-background";
import { brands } from "../../../../../sandbox/world/brands";
import { catalogueOf, type Dish, dishId } from "../../../../../sandbox/world/menu/catalogue";
import { optionsOf, skusOf } from "../../../../../sandbox/world/menu/configuration";
import { PageGuest, testJourneys } from "./testing/page-guest";

const stepsOfEach = 40;

const restaurants = [1001, 1003, 1008];
const dishes = ["caesar-salad", "chicken-wings", "grilled-salmon", "minestrone"];
/** What sells out: the dishes, and their options apart from "No Onions" and the like. */
const scarce = dishes.flatMap((code) => {
  const dish = catalogueOf(brands.PQ).dishes.get(dishId(code)) as Dish;
  const options = [...optionsOf(skusOf(dish)[0]).keys()];
  return [code, ...options.filter((id) => !id.includes(":no-"))];
});
const { restaurant, menuList, orderPayment, checkout } = pageStores;
const factories = { restaurant, menuList, orderPayment, checkout };
const pages = { menu: "Menu", checkout: "Checkout" };

beforeAll(() => checkout.load?.());

/** Describes a line, for example as "2 Minestrone/bowl, Note 1". */
function describeLine(quantity: number, size = "", choices: (string | null | undefined)[] = []) {
  const [id, portion] = size.split("/");
  const { name } = catalogueOf(brands.PQ).dishes.get(id) ?? {};
  return [`${quantity} ${name}/${portion}`, ...choices.filter(Boolean).sort()].join(", ");
}

function describeRow({ quantity, skuId, selectedProperties, specialInstructions }: CartItemRow) {
  const options = selectedProperties.map(({ selectedId }) => selectedId);
  return describeLine(quantity, skuId, [...options, specialInstructions]);
}

const describeDish = (model: MenuDetailModel) =>
  describeLine(model.quantity, model.selectedSkuId, [
    ...model.selectedIds,
    model.specialInstructions,
  ]);

/** Returns the options that the guest can press. */
const offeredIn = (groups: readonly ConfigPropertyViewData[] = []): ConfigOptionView[] =>
  groups
    .flatMap(({ options }) => options)
    .filter(({ isUnavailable }) => !isUnavailable)
    .flatMap((option) => [option, ...(option.isSelected ? offeredIn(option.properties) : [])]);

/** Returns the first list without the lines of the second one. */
function without(lines: readonly string[], others: readonly string[]) {
  const left = [...lines];
  for (const other of others) {
    if (left.includes(other)) left.splice(left.indexOf(other), 1);
  }
  return left;
}

/** Puts dishes together in all ways, while restaurants run out of some options. */
class DishGuest extends PageGuest<keyof typeof pages> {
  protected page: keyof typeof pages = "menu";
  private notes = 0;
  /** The lines that the guest adds and removes in a step, and what dialogs say meanwhile. */
  private added: string[] = [];
  private removed: string[] = [];
  private told = "";

  constructor(seed: number) {
    super(seed, factories, pages);
  }

  private get store() {
    return this.app.root.menuList as MenuList;
  }

  async travel() {
    await this.load("menu");
    this.app.sandbox.faults.add({ effect: "late", delay: 700, chance: 0.2 });
    await this.changeRestaurant();
    for (let count = 0; count < stepsOfEach; count += 1) {
      const [name, step] = this.oneOf(Object.entries(this.steps));
      this.note(name);
      Object.assign(this, { added: [], removed: [], told: "" });
      const before = this.cooked();
      await step();
      await this.answer();
      this.compare(before);
    }
  }

  /** Returns the lines that the kitchen gets. */
  private cooked() {
    return (this.order?.lines ?? []).map(({ quantity, skuId, selectedIds, instructions }) =>
      describeLine(quantity, skuId, [...selectedIds, instructions]),
    );
  }

  /** Checks that the cart has changed as the guest wanted, or as a dialog has said. */
  private compare(before: string[]) {
    const after = this.cooked();
    const { added, removed, told } = this;
    for (const line of added) this.note(`  + ${line}`);
    for (const line of removed) this.note(`  - ${line}`);
    const isNamed = (line: string) => told.includes(line.split(/^\d+ |\//)[1]);
    expect(without(after, [...before, ...added])).toEqual([]);
    expect(without(before, [...after, ...removed]).filter((line) => !isNamed(line))).toEqual([]);
    if (!told) expect(after).toHaveLength(before.length + added.length - removed.length);
    const { cartItems, orderId } = this.store.cartModel;
    if (orderId) expect(cartItems.map(describeRow)).toEqual(after);
  }

  /** Presses a button, and waits until nothing is running. */
  private async press(work: () => unknown) {
    const { root } = this.app;
    inBackground((async () => work())());
    for (let pauses = 0; pauses < 3; pauses += 1) {
      await wait(0.5);
      if (root.reloadInProgress || root.network.pendingRequests) pauses = 0;
    }
  }

  /** Presses a button of each open dialog. */
  private async answer() {
    const { appMessages } = this.app.root;
    const { orderSettingsModel: settings, unavailableItemsModel: soldOut } = this.store;
    for (let dialogs = 0; ; dialogs += 1) {
      if (dialogs > 30) throw new Error(`A dialog comes again and again: ${this.told}`);
      if (appMessages.showErrorDialog) {
        const { title, subTitles, dialogOptions } = appMessages;
        this.tell(`${title} ${subTitles} ${dialogOptions?.normalHtml}`);
        appMessages.showErrorDialog = false;
        const { cancelBtnOnClick, okBtnOnClick } = dialogOptions ?? {};
        await this.press(() => (this.happens(0.3) ? cancelBtnOnClick?.() : okBtnOnClick?.()));
      } else if (soldOut.displayUnavailableItemIssueModal) {
        const { unAvailableItems: lines = [] } = soldOut.unavailableProducts ?? {};
        this.tell(lines.map(({ displayName }) => displayName).join());
        soldOut.setDisplayUnavailableItemIssueModal(false);
        await this.press(() => this.store.handleUnavailableItemsModalCTAClick(lines));
      } else if (settings.showOrderSettingsConfirmationModal) {
        // In the app, choosing another restaurant closes the sheet.
        if (this.isOnSite && this.happens(0.5)) await this.changeRestaurant();
        await this.press(() => this.store.onLocationTimeConfirm());
      } else return;
    }
  }

  private tell(text: string) {
    this.told += text;
    this.note(`  "${text}"`);
  }

  /** Lets each restaurant run out of other dishes and options. */
  private sellOut() {
    for (const number of restaurants) {
      const soldOut = new Set(scarce.filter(() => this.happens(0.25)));
      this.app.sandbox.world.soldOut.set(number, soldOut);
    }
  }

  /** The page of a dish then loads again, and restores the guest's choices. */
  private async changeRestaurant() {
    this.sellOut();
    const { store } = this;
    const { menuDetailModel: model } = store;
    const { choices, selectedProductId: dish } = model;
    const restaurantNumber = this.oneOf(restaurants);
    this.note(`  ${restaurantNumber}`);
    await this.press(() => orderAt(this.app.root, { restaurantNumber } as ListedRestaurant));
    if (!dish) return;
    await this.press(() => store.loadMenuDetail(dish).then(() => model.restoreChoices(choices)));
  }

  /** Puts a dish together on its page or sheet, and presses the button below it. */
  private async submit(place: ItemPlace, row?: CartItemRow) {
    const { store } = this;
    const model = detailModelOf(store, place);
    changeSize(model, this.oneOf(model.menuItemSkus).id);
    for (let presses = this.oneOf([1, 2, 4]); presses > 0; presses -= 1) {
      const option = this.oneOf(offeredIn(model.menuItemSku.properties));
      if (option) model.selectOptionBySelectedId(option.selectedId, true);
    }
    store.updateQuantity(this.oneOf([1, 2]), place);
    model.specialInstructions = this.oneOf([`Note ${++this.notes}`, ""]);
    const line = describeDish(model);
    if (place === "menu-details" && this.happens(0.3)) {
      await this.changeRestaurant();
      await this.answer();
    }
    const soldOut = Object.keys(model.unavailableModifiers);
    await this.press(() => submitDish(store, place));
    const isRefused = model.showValidations || model.menuItem.isUnavailable;
    model.setShowValidations(false);
    store.cartModel.toggleEditMenuCustomizationModal(false);
    store.menuListModel.toggleShowQuickAddMenuCustomizationModal(false);
    if (isRefused) return;
    expect(model.selectedIds.filter((id) => soldOut.includes(id))).toEqual([]);
    this.added = [line];
    if (row) this.removed = [describeRow(row)];
  }

  /** Does something with a line of the cart, if there is one. */
  private async withLine(work: (row: CartItemRow) => Promise<unknown>) {
    const row = this.oneOf(this.store.cartModel.cartItems);
    if (row) await work(row);
  }

  private readonly steps = {
    restart: () => {
      this.sellOut();
      return this.load("menu");
    },
    "go to another restaurant": () => this.changeRestaurant(),
    "add a dish from its page": async () => {
      await this.press(() => this.store.loadMenuDetail(dishId(this.oneOf(dishes))));
      await this.submit("menu-details");
    },
    "add a dish from the menu": async () => {
      const { store } = this;
      await this.press(() => store.prePareMenuItemForQuickAdd(dishId(this.oneOf(dishes))));
      await this.answer();
      if (store.menuListModel.showQuickAddMenuCustomizationModal) await this.submit("quick-add");
    },
    "edit a line": () =>
      this.withLine(async (row) => {
        await this.press(() => this.store.editCartItem(row));
        expect(describeDish(this.store.menuEditModel)).toBe(describeRow(row));
        await this.submit("edit-cart", row);
      }),
    "remove a line": () =>
      this.withLine(async (row) => {
        this.removed = [describeRow(row)];
        await this.press(() => this.store.deleteCartItem(row));
      }),
    "duplicate a line": () =>
      this.withLine(async (row) => {
        this.added = [describeRow(row)];
        await this.press(() => this.store.duplicateCartItem(row));
      }),
    "order a dish again": async () => {
      const { store } = this;
      const { orderHistoryModel: history } = store;
      const { orderId } = this.oneOf(history.orderHistoryForReorder ?? []) ?? {};
      if (!orderId) return;
      await this.press(() => store.getAndSetOrderHistoryForReorder(orderId));
      const past = history.orderHistoryForReorder?.find((order) => order.orderId === orderId);
      const dish = this.oneOf(past?.decodedItems.filter(({ isAvailable }) => isAvailable) ?? []);
      const item = past?.commerceItems.find(({ id }) => id === dish?.id);
      if (!item) return;
      this.added = [describeRow(cartRow(item, null))];
      await this.press(() => store.reOrderAddToCart(orderId, item.id));
    },
    "place the order": async () => {
      const { order } = this;
      const lines = this.cooked();
      this.route = "";
      if (lines.length) await this.press(() => this.store.tryCheckout());
      if (!order || this.route !== "/commerce/checkout") return;
      if (this.isOnSite) await this.load("checkout");
      const checkout = await openCheckout(this.app, "pickup");
      waysToPay["at the restaurant"].choose(checkout);
      await this.press(() => checkout.store.submitOrder());
      if (order.placed) {
        this.placedOrders += 1;
        this.removed = lines;
      }
      await this.load("menu");
    },
  };
}

testJourneys("in journey %i, the kitchen cooks what the guest has put into the cart", DishGuest);
