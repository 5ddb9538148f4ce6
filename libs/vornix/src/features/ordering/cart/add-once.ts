import ApiServices from "vornix/api/api-services";
import { firstErrorOf } from "vornix/api/errors/first-error";
import type { Token } from "vornix/api/services/service";
import type { CartItemInput } from "vornix/api/types/cart-types";
import type { CartResponse } from "vornix/api/types/order-types";
import {
  pollOutcome,
  RetryRejected,
  shortPauses,
  UnknownOutcome,
} from "vornix/foundation/guards/unknown-outcome";
import { handle } from "vornix/foundation/handle";
import type { MenuList } from "../menu-list";
import { readCart } from "./keep-order";

/** An added dish that may be in the cart, although its request has failed. */
export interface UnclearAdd {
  productId: string;
  /** A key of the dish, its size, options, quantity and texts. */
  dish: string;
  /**
   * The product's quantity in the cart before the add. Line ids can't be compared, because they may
   * change.
   */
  before: number;
}

/**
 * Adds a dish only once, even if the guest tries again. A failure that isn't a rejection may mean
 * that only the response was lost, so the cart is searched for the dish. It may appear there later,
 * so the next try searches again before it adds anything.
 */
export async function addOnce(
  store: MenuList,
  request: CartItemInput,
  token: Token,
): Promise<CartResponse> {
  const { productId, skuId, selectedIds, quantity, itemInstructions, guestName } = request;
  const dish = [productId, skuId, selectedIds, quantity, itemInstructions, guestName].join();
  const { unclearAdd } = store;
  const late = unclearAdd?.dish === dish && (await search(store, unclearAdd, shortPauses));
  const arrived = late || (unclearAdd && (await findInCart(store, unclearAdd)));
  store.unclearAdd = null;
  if (arrived && arrived.dish === dish) return arrived;

  const { orderId, noOfCartItems } = store.cartModel;
  // After a restart, the cart's lines haven't loaded yet.
  if (!orderId && noOfCartItems) await readCart(store);
  const before = countIn(store.cartModel.cartItems, productId);
  const [failure, response] = await handle(ApiServices.Cart.addItem(token, request));
  if (response?.order) return response;
  if (isRefusal(failure)) throw failure;

  const added = { productId, dish, before };
  const reason = failure instanceof RetryRejected ? failure.cause : failure;
  // If the service itself has responded, one look-up is enough.
  const found = await search(store, added, reason instanceof UnknownOutcome ? shortPauses : [0]);
  if (found) return found;
  store.unclearAdd = added;
  throw reason ?? new Error("No order in the answer");
}

/** Searches the cart for the dish. Shows the spinner all the time, also between two look-ups. */
async function search(store: MenuList, added: UnclearAdd, pauses: number[]) {
  const look = async () => (await handle(findInCart(store, added)))[1] ?? undefined;
  store.rootStore.refreshInProgress = true;
  const [, found] = await handle(pollOutcome(look, pauses));
  store.rootStore.refreshInProgress = false;
  return found;
}

/**
 * Searches the cart for the dish several times within half a minute, then rejects. Resolves with
 * null if `unclearAdd` was cleared or replaced meanwhile.
 */
export async function findUnclearAdd(store: MenuList): Promise<CartResponse | null> {
  const { unclearAdd: added } = store;
  const look = async () => {
    if (!added || store.unclearAdd !== added) return null;
    const [, found] = await handle(findInCart(store, added));
    if (found) store.unclearAdd = null;
    return found ?? undefined;
  };
  return pollOutcome(() => store.orderChanges.next(look));
}

/**
 * Forgets the unclear add once the guest changes a line of the same dish, because they have seen
 * what is in the cart.
 */
export function forgetUnclearAdd(store: MenuList, { productId }: { productId?: string }) {
  if (store.unclearAdd?.productId === productId) store.unclearAdd = null;
}

/**
 * Forgets the unclear add if its dish is in the cart by now. Copying a line then adds another one.
 */
export function forgetUnclearAddIfSeen(store: MenuList) {
  const { unclearAdd: added, cartModel } = store;
  if (added && countIn(cartModel.cartItems, added.productId) > added.before)
    forgetUnclearAdd(store, added);
}

/**
 * True if there is an order. If its first dish has arrived, the refreshed session names the order.
 */
async function hasOrder({ rootStore: { common, user } }: MenuList) {
  if (common.orderID) return true;
  await user.updateSession();
  return Boolean(common.orderID);
}

/** True if the cart service itself rejected the dish. Its codes have these prefixes. */
const isRefusal = (failure: unknown) => /^(CRT|cart_)/.test(firstErrorOf(failure).code ?? "");

const countIn = (lines: { productId: string; quantity: number }[], productId: string) =>
  lines.reduce((sum, line) => (line.productId === productId ? sum + line.quantity : sum), 0);

async function findInCart(store: MenuList, { productId, dish, before }: UnclearAdd) {
  const order = (await hasOrder(store)) ? await readCart(store) : null;
  return order && countIn(order.commerceItems ?? [], productId) > before ? { order, dish } : null;
}
