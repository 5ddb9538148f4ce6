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

/** A dish that may be in the cart, although adding it has failed. */
export interface UnclearAdd {
  productId: string;
  /** Identifies the dish, with its size, options, quantity, instructions and guest name. */
  dish: string;
  /** The product's quantity in the cart before the add. */
  before: number;
}

/**
 * Adds a dish to the cart. If the response is lost, looks for the dish there, so that another try
 * doesn't add it twice.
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
  // The cart's lines may not have loaded yet.
  if (!orderId && noOfCartItems) await readCart(store);
  const before = countIn(store.cartModel.cartItems, productId);
  const [failure, response] = await handle(ApiServices.Cart.addItem(token, request));
  if (response?.order) return response;
  if (isRefusal(failure)) throw failure;

  const added = { productId, dish, before };
  const reason = failure instanceof RetryRejected ? failure.cause : failure;
  // Only an unclear result needs several look-ups.
  const found = await search(store, added, reason instanceof UnknownOutcome ? shortPauses : [0]);
  if (found) return found;
  store.unclearAdd = added;
  throw reason ?? new Error("No order in the answer");
}

/** Searches the cart for the dish. The spinner stays between the look-ups. */
async function search(store: MenuList, added: UnclearAdd, pauses: number[]) {
  const look = async () => (await handle(findInCart(store, added)))[1] ?? undefined;
  const [, found] = await handle(store.rootStore.cover(pollOutcome(look, pauses)));
  return found;
}

/**
 * Searches the cart for the dish of `unclearAdd` several times, and rejects if it never appears.
 * Resolves with null if `unclearAdd` was cleared or replaced.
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

export function forgetUnclearAdd(store: MenuList, { productId }: { productId?: string }) {
  if (store.unclearAdd?.productId === productId) store.unclearAdd = null;
}

/**
 * Clears `unclearAdd` if its dish is in the cart by now. Otherwise, `addOnce` wouldn't add the same
 * dish again, because it would find the first one.
 */
export function forgetUnclearAddIfSeen(store: MenuList) {
  const { unclearAdd: added, cartModel } = store;
  if (added && countIn(cartModel.cartItems, added.productId) > added.before)
    forgetUnclearAdd(store, added);
}

/**
 * Resolves with true if there is an order. Without a known id, loads the session, which may contain
 * it.
 */
async function hasOrder({ rootStore: { common, user } }: MenuList) {
  if (common.orderID) return true;
  await user.updateSession();
  return Boolean(common.orderID);
}

/** True if the cart service rejected the dish. Its codes start with these prefixes. */
const isRefusal = (failure: unknown) => /^(CRT|cart_)/.test(firstErrorOf(failure).code ?? "");

const countIn = (lines: { productId: string; quantity: number }[], productId: string) =>
  lines.reduce((sum, line) => (line.productId === productId ? sum + line.quantity : sum), 0);

async function findInCart(store: MenuList, { productId, dish, before }: UnclearAdd) {
  const order = (await hasOrder(store)) ? await readCart(store) : null;
  return order && countIn(order.commerceItems ?? [], productId) > before ? { order, dish } : null;
}
