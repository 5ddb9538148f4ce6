import { reaction } from "mobx";
import { expect, onTestFinished, test, vi } from "vitest";
import { runTimersUntil, wait } from "vornix/core/testing/bad-network";
import { createRandom } from "../../../../../sandbox/frame/random";
import { dishCode, dishId } from "../../../../../sandbox/world/menu/catalogue";
import { baconPotato, openMenuList, putTogether, timeOfOrder } from "./testing/open-menu-list";

/** `SEED=17 npx vitest run guest-journeys` runs other random journeys. */
const seed = Number(process.env.SEED ?? 7);

async function orderOften() {
  // A brand with a short menu, for speed.
  const { root, sandbox, phone, store, cart } = await openMenuList({ brand: "UZ" });
  const { cartModel, orderSettingsModel: settings, timeModel } = store;
  const { appMessages, network } = root;
  const random = createRandom(seed);
  const oneOf = <T>(list: T[]) => list[Math.floor(random() * list.length)];
  const endRetries = reaction(
    () => network.networkFailed,
    (isLost) => isLost && setTimeout(() => network.flush(), 2),
  );
  onTestFinished(endRetries);

  /** Waits until the app is idle, because nothing can be pressed before. */
  const untilIdle = async () => {
    do await wait(1);
    while (network.isNetworkBusy() || root.refreshInProgress);
  };
  /** Taps once or twice, and repeats that until the result is visible. */
  const insist = async (tap: () => Promise<unknown>, isDone: () => boolean) => {
    for (let tries = 0; tries < 40; tries += 1) {
      appMessages.showErrorDialog = false;
      await (random() < 0.2 ? Promise.all([tap(), tap()]) : tap());
      const isSeen = isDone();
      await untilIdle();
      if (isSeen || isDone()) return;
    }
    throw new Error(`The guest gives up: ${tap} ${appMessages.title} ${appMessages.subTitles}`);
  };
  const goTo = (number: string) =>
    insist(
      () => store.selectRestaurant(number),
      () => store.restaurantNumber === number,
    );
  const add = async (dish: string, size: string, quantity: number, options: string[] = []) => {
    await insist(
      () => putTogether(store, dish, size, options),
      () => store.menuDetailModel.selectedProductId === dishId(dish),
    );
    store.updateQuantity(quantity);
    cartModel.setItemAddedToCartMessageVisibility(false);
    await insist(
      async () => {
        if (settings.showOrderSettingsConfirmationModal) await store.onLocationTimeConfirm();
        else await store.addToCart();
      },
      () => cartModel.isItemAddedToCartMessageVisible,
    );
  };

  for (let journey = 0; journey < 200; journey += 1) {
    const fault = { chance: 0.05 };
    sandbox.faults.clear();
    sandbox.faults.add({ ...fault, effect: "refused" });
    const delay = oneOf([3, 30, 300, 3000]);
    sandbox.faults.add({ chance: 0.2, effect: "slow", delay });
    sandbox.faults.add({ chance: 0.1, effect: "late", delay });
    sandbox.faults.add({ ...fault, effect: "doubled" });
    sandbox.faults.add({ ...fault, effect: "lost", chance: 0.02 });
    sandbox.faults.add({ ...fault, effect: "broken", as: oneOf(["page", "half", "empty"]) });

    await insist(store.clearCart, () => cartModel.noOfCartItems === 0);
    const [from, to] = oneOf([
      ["7001", "7002"],
      ["7002", "7001"],
    ]);
    await goTo(from);

    // Add two dishes
    const soups = oneOf([1, 2, 3]);
    await add("ribeye", "12-oz", 1, ["temperature:rare", ...baconPotato]);
    await add("minestrone", "bowl", soups);
    const rare = ["ribeye", 1, "temperature:rare", ...baconPotato];
    expect(cart()).toEqual([rare, ["minestrone", soups]]);

    // Edit one of them
    const steaks = oneOf([1, 2]);
    await insist(
      () => store.editCartItem(cartModel.cartItems[0]),
      () => cartModel.showEditMenuCustomizationModal,
    );
    store.menuEditModel.selectOptionBySelectedId("temperature:medium", true);
    store.updateQuantity(steaks, "edit-cart");
    await insist(store.updateCart, () => !cartModel.showEditMenuCustomizationModal);
    const medium = ["ribeye", steaks, "temperature:medium", ...baconPotato];
    expect(cart()).toEqual([["minestrone", soups], medium]);

    // Set a time that has just filled up, and then the next one
    let areTimesThere = false;
    const look = async () => {
      areTimesThere = await store.fetchTimes(timeModel.restaurantNow, "user-action");
    };
    await insist(look, () => areTimesThere);
    const slot = `${from} 2026-05-01 18:00`;
    sandbox.world.fullSlots.add(slot);
    timeModel.onTimeSlotSelection("6:00 PM");
    expect(await store.setOrderPickupTime()).toBe(false);
    // Selects the slot for each try, because the sheet returns to the order's own time after a
    // failure.
    const confirmNext = () => {
      timeModel.onTimeSlotSelection("6:15 PM");
      return store.setOrderPickupTime();
    };
    await insist(confirmNext, () => timeOfOrder(store) === "Fri 6:15 PM");
    sandbox.world.fullSlots.delete(slot);

    // Change to a restaurant where the soup is sold out
    sandbox.world.soldOut.set(Number(to), new Set(["minestrone"]));
    await insist(
      async () => {
        await store.selectRestaurant(to);
        if (appMessages.showErrorDialog) appMessages.dialogOptions?.okBtnOnClick?.();
      },
      () => cart().length === 1,
    );
    await goTo(to);
    sandbox.world.soldOut.clear();
    expect(cart()).toEqual([medium]);
    const order = [...sandbox.world.orders.values()].at(-1);
    const kept = order?.lines.map((line) => [
      dishCode(line.productId),
      line.quantity,
      ...line.selectedIds,
    ]);
    expect([order?.restaurant, kept]).toEqual([Number(to), [medium]]);

    // Check out
    phone.openedRoutes.length = 0;
    await insist(store.tryCheckout, () => phone.openedRoutes.at(-1)?.path === "/commerce/checkout");
    sandbox.calls.clear();
  }
}

test("the cart matches the guest's choices even if the services fail at random", async () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  await runTimersUntil(orderOften());
}, 240_000);
