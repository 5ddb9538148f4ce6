import { beforeAll, expect, vi } from "vitest";
import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { wait } from "vornix/core/testing/bad-network";
import { type CartItemRow, cartRow } from "vornix/features/cart/items/cart-rows";
import type { Checkout } from "vornix/features/checkout/checkout";
import { openCheckout, waysToPay } from "vornix/features/checkout/testing/checkout-guest";
import { takeTime } from "vornix/features/checkout/view/time-sheet/time-sheet";
import { changeSize } from "vornix/features/menu/item/change-size";
import type { MenuDetailModel } from "vornix/features/menu/item/menu-detail-model";
import type { ConfigOptionView, ConfigPropertyViewData } from "vornix/features/menu/item/views";
import { submitDish } from "vornix/features/menu/item-page/order/submit-dish";
import { detailModelOf, type ItemPlace } from "vornix/features/menu/item-page/place";
import type { MenuList } from "vornix/features/ordering/menu-list";
import { offerDay } from "vornix/features/ordering/times/another-day";
import { pageStores } from "vornix/features/page-stores";
import { saveChosenTime } from "vornix/features/restaurants/order-settings/view/save-time";
import { orderAt } from "vornix/features/restaurants/search/choose-restaurant";
import { inBackground } from "vornix/foundation/guards/in-background";
import { brands } from "../../../../../sandbox/world/brands";
import { catalogueOf, dishId } from "../../../../../sandbox/world/menu/catalogue";
import { PageGuest, testJourneys } from "./testing/page-guest";

const stepsOfEach = 40;

const restaurants = [1001, 1003, 1008];
/** Some are only for lunch or breakfast, or need a day's notice. */
const dishes = [
  "caesar-salad",
  "chicken-wings",
  "french-fries",
  "lunch-lasagna",
  "minestrone",
  "pancakes",
  "ribeye",
  "salad-tray",
  "seafood-paella",
];
/** Dishes and options that sell out. */
const scarce = [
  "minestrone",
  "dressing:blue-cheese",
  "dressing:caesar",
  "dressing:ranch",
  "sauce:alfredo",
  "sauce:meat-sauce",
  "wing-sauce:barbecue",
  "wing-sauce:honey-garlic",
];
const { restaurant, menuList, orderPayment, checkout, orderConfirmation } = pageStores;
const factories = { restaurant, menuList, orderPayment, checkout, orderConfirmation };
const pages = { menu: "Menu", checkout: "Checkout" };

beforeAll(() => Promise.all([checkout.load?.(), orderConfirmation.load?.()]));

/** Describes a line, for example as "2 Minestrone/bowl, Note 1". */
function describeLine(quantity: number, size = "", choices: (string | null | undefined)[] = []) {
  const [id, portion] = size.split("/");
  const { name } = catalogueOf(brands.PQ).dishes.get(id) ?? {};
  return [`${quantity} ${name}/${portion}`, ...choices.filter(Boolean).sort()].join(", ");
}

function describeRow({ quantity, skuId, selectedProperties, ...row }: CartItemRow) {
  const options = selectedProperties.map(({ selectedId }) => selectedId);
  return describeLine(quantity, skuId, [...options, row.specialInstructions, row.label]);
}

function describeDish(model: MenuDetailModel) {
  const { quantity, selectedSkuId, selectedIds, specialInstructions, label } = model;
  return describeLine(quantity, selectedSkuId, [...selectedIds, specialInstructions, label]);
}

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

/** Fills the cart with all kinds of dishes, and changes it again and again. */
class DishGuest extends PageGuest<keyof typeof pages> {
  protected page: keyof typeof pages = "menu";
  private texts = 0;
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
    this.events["dishes sell out, or not"]();
    await this.restart("menu");
    for (let count = 0; count < stepsOfEach; count += 1) {
      const steps = Object.entries(this.happens(0.1) ? this.events : this[this.page]);
      const [name, step] = this.oneOf(steps);
      this.note(`${this.page}: ${name}`);
      Object.assign(this, { added: [], removed: [], told: "" });
      const before = this.cooked();
      await step();
      await this.answer();
      this.compare(before);
    }
  }

  /** Returns the lines that the kitchen gets. */
  private cooked(order = this.order) {
    return (order?.lines ?? []).map(({ quantity, skuId, selectedIds, instructions, guestName }) =>
      describeLine(quantity, skuId, [...selectedIds, instructions, guestName]),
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
    const { cartItems, orderId } = this.app.root.menuList?.cartModel ?? {};
    if (orderId) expect(cartItems?.map(describeRow)).toEqual(after);
  }

  /** Presses a button, and waits until nothing is running. */
  private async press(work: () => unknown) {
    const { root } = this.app;
    inBackground((async () => work())());
    // On the site, the page stays covered until the next one opens.
    for (let pauses = 0; pauses < 3 && !(this.isOnSite && this.route); pauses += 1) {
      await wait(0.5);
      const isLoading = root.initInProgress || root.reloadInProgress || root.refreshInProgress;
      if (isLoading || root.network.pendingRequests) pauses = 0;
    }
  }

  private async restart(page = this.isOnSite ? this.page : "menu") {
    const { faults } = this.app.sandbox;
    await this.load(page);
    faults.clear();
    faults.add({ effect: "late", delay: 700, chance: 0.2 });
    if (page === "checkout") await this.look();
  }

  private async open(page: keyof typeof pages) {
    if (this.isOnSite) return this.restart(page);
    if (this.page === "checkout") await this.app.root.orderPayment?.init();
    this.page = page;
    if (page === "checkout") await this.look();
  }

  /** Presses a button of each open dialog, and follows the opened page. */
  private async answer() {
    const { appMessages, menuList } = this.app.root;
    const { orderSettingsModel: settings, unavailableItemsModel: soldOut } = menuList ?? {};
    for (let dialogs = 0; ; dialogs += 1) {
      if (dialogs > 30) throw new Error(`A dialog comes again and again: ${this.told}`);
      const cancels = this.happens(0.3);
      if (appMessages.showErrorDialog) {
        const { title, subTitles, dialogOptions } = appMessages;
        this.tell(`${title} ${subTitles} ${dialogOptions?.normalHtml}`);
        const { showDateTimeSelection, showLeadTimeRadioSelection } = appMessages;
        if (showDateTimeSelection || showLeadTimeRadioSelection) await this.chooseTime();
        appMessages.showErrorDialog = false;
        const { cancelBtnOnClick, okBtnOnClick } = dialogOptions ?? {};
        await this.press(() => (cancels ? cancelBtnOnClick?.() : okBtnOnClick?.("2")));
      } else if (soldOut?.displayUnavailableItemIssueModal) {
        const { unAvailableItems: lines = [] } = soldOut.unavailableProducts ?? {};
        this.tell(lines.map(({ displayName }) => displayName).join());
        soldOut.setDisplayUnavailableItemIssueModal(false);
        await this.press(() =>
          cancels
            ? menuList?.handleUnavailableItemsModalCancelClick()
            : menuList?.handleUnavailableItemsModalCTAClick(lines),
        );
      } else if (settings?.showOrderSettingsConfirmationModal) {
        // In the app, choosing another restaurant closes the sheet.
        if (this.isOnSite && this.happens(0.5)) await this.changeRestaurant();
        await this.chooseTime();
        await this.press(() => menuList?.onLocationTimeConfirm());
      } else break;
    }
    const { route } = this;
    this.route = "";
    if (route === "/commerce/checkout") await this.open("checkout");
    else if (route && this.page === "checkout") await this.open("menu");
  }

  private tell(text: string) {
    this.told += text;
    this.note(`  "${text}"`);
  }

  private async chooseTime() {
    const { store } = this;
    const { timeModel } = store;
    const day = this.oneOf(timeModel.calendarDates.slice(0, 2));
    await this.press(() => offerDay(store, day));
    takeTime(store, this.oneOf(timeModel.availableSlots)?.startTime);
  }

  /** The page of a dish then loads again, and restores the guest's choices. */
  private async changeRestaurant() {
    const { store } = this;
    const { menuDetailModel: model } = store;
    const { choices, selectedProductId: dish } = model;
    const restaurantNumber = this.oneOf(restaurants);
    this.note(`  ${restaurantNumber}`);
    await this.press(() => orderAt(this.app.root, { restaurantNumber } as ListedRestaurant));
    if (!dish) return;
    await this.press(() => store.loadMenuDetail(dish).then(() => model.restoreChoices(choices)));
  }

  private readonly events = {
    restart: () => this.restart(),
    "sign in or out": async () => {
      const { user } = this.app.root;
      await this.press(() => (user.isLoggedIn ? user.logout() : user.doLogin()));
      if (this.isOnSite || this.page === "checkout") await this.restart();
    },
    "time passes": () => {
      vi.setSystemTime(Date.now() + this.oneOf([5, 20, 90]) * 60_000);
    },
    "dishes sell out, or not": () => {
      for (const number of restaurants) {
        const soldOut = new Set(scarce.filter(() => this.happens(0.5)));
        this.app.sandbox.world.soldOut.set(number, soldOut);
      }
    },
  };

  /** Puts a dish together on its page or sheet, and presses the button below it. */
  private async submit(place: ItemPlace, row?: CartItemRow) {
    const { store } = this;
    const { cartModel, menuListModel } = store;
    const model = detailModelOf(store, place);
    const sizes = model.menuItemSkus;
    if (sizes.length > 1) changeSize(model, this.oneOf(sizes).id);
    for (let presses = this.oneOf([1, 2, 4]); presses > 0; presses -= 1) {
      const option = this.oneOf(offeredIn(model.menuItemSku.properties));
      if (option) model.selectOptionBySelectedId(option.selectedId, !option.isSelected);
    }
    store.updateQuantity(this.oneOf([1, 2]), place);
    model.specialInstructions = this.oneOf([`Note ${++this.texts}`, ""]);
    model.label = this.oneOf([`Guest ${++this.texts}`, ""]);
    const { isUnavailable, isAdvanceOrderingProduct } = model.menuItem;
    const line = describeDish(model);
    await this.press(() => submitDish(store, place));
    if (model.showValidations || (isUnavailable && !isAdvanceOrderingProduct)) {
      model.setShowValidations(false);
      cartModel.toggleEditMenuCustomizationModal(false);
      menuListModel.toggleShowQuickAddMenuCustomizationModal(false);
      return;
    }
    this.added = [line];
    if (row) this.removed = [describeRow(row)];
  }

  private readonly menu = {
    "add a dish from its page": async (): Promise<void> => {
      const { store } = this;
      if (!store.restaurantNumber) return this.changeRestaurant();
      const dish = dishId(this.oneOf(dishes));
      await this.press(() => store.loadMenuDetail(dish));
      await this.submit("menu-details");
    },
    "add a dish from the menu": async () => {
      const { store } = this;
      if (!store.restaurantNumber) return this.changeRestaurant();
      const dish = dishId(this.oneOf(dishes));
      await this.press(() => store.prePareMenuItemForQuickAdd(dish));
      await this.answer();
      if (store.menuListModel.showQuickAddMenuCustomizationModal) await this.submit("quick-add");
    },
    "edit a line": async () => {
      const row = this.oneOf(this.store.cartModel.cartItems);
      if (!row) return this.menu["add a dish from its page"]();
      await this.press(() => this.store.editCartItem(row));
      expect(describeDish(this.store.menuEditModel)).toBe(describeRow(row));
      await this.submit("edit-cart", row);
    },
    "remove a line": async () => {
      const row = this.oneOf(this.store.cartModel.cartItems);
      if (!row) return this.menu["add a dish from its page"]();
      this.removed = [describeRow(row)];
      await this.press(() => this.store.deleteCartItem(row));
    },
    "duplicate a line": async () => {
      const row = this.oneOf(this.store.cartModel.cartItems);
      if (!row) return this.menu["add a dish from its page"]();
      this.added = [describeRow(row)];
      await this.press(() => this.store.duplicateCartItem(row));
    },
    "order a dish again": async () => {
      const { store } = this;
      const { orderHistoryModel: history } = store;
      const { orderId } = this.oneOf(history.orderHistoryForReorder ?? []) ?? {};
      if (!orderId) return this.menu["add a dish from its page"]();
      await this.press(() => store.getAndSetOrderHistoryForReorder(orderId));
      const past = history.orderHistoryForReorder?.find((order) => order.orderId === orderId);
      const dish = this.oneOf(past?.decodedItems.filter(({ isAvailable }) => isAvailable) ?? []);
      const item = past?.commerceItems.find(({ id }) => id === dish?.id);
      if (!item) return;
      this.added = [describeRow({ ...cartRow(item, null), label: "" })];
      await this.press(() => store.reOrderAddToCart(orderId, item.id));
    },
    "go to another restaurant": () => this.changeRestaurant(),
    "change the time": async () => {
      if (!this.order?.lines.length) return;
      await this.chooseTime();
      await this.press(() => saveChosenTime(this.store));
    },
    "check out": async () => {
      const { store } = this;
      if (!store.cartModel.noOfCartItems) return;
      await this.press(() => store._loadSmartRecommendationForCheckOut());
      if (!store.cartModel.showSmartRecommendationMenuListModal) return;
      store.cartModel.toggleSmartRecommendationMenuListModal(false);
      await this.press(() => store.tryCheckout());
    },
  };

  /** Fills in the checkout's forms. */
  private async look() {
    const checkout = await openCheckout(this.app, "pickup");
    waysToPay["at the restaurant"].choose(checkout);
  }

  private readonly checkout = {
    "go back": () => this.open("menu"),
    "place the order": async () => {
      const { app, order } = this;
      const { root } = app;
      const store = root.checkout as Checkout;
      const shown = store.cartOrder?.commerceItems?.map((item) => describeRow(cartRow(item, null)));
      await this.press(() => store.submitOrder());
      store.cancelCapacityError();
      if (!order?.placed) return;
      this.placedOrders += 1;
      expect(this.cooked(order)).toEqual(shown);
      await root.initComponent("OrderConfirmation");
      await root.orderConfirmation?.getLastOrderData(order.id);
      const { cartItems } = root.orderConfirmation?.orderConfirmationModel ?? {};
      expect(cartItems?.map(describeRow)).toEqual(shown);
      this.removed = this.cooked(order);
      await this.open("menu");
    },
  };
}

testJourneys("in journey %i, the kitchen cooks what the guest has put into the cart", DishGuest);
