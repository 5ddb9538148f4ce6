import ApiServices from "vornix/api/api-services";
import { firstErrorOf } from "vornix/api/errors/first-error";
import type { Token } from "vornix/api/services/service";
import type { CartItemInput } from "vornix/api/types/cart-types";
import type { CartResponse } from "vornix/api/types/order-types";
import {
  RetryRejected,
  shortPauses,
  UnknownOutcome,
  untilKnown,
} from "vornix/foundation/guards/until-known";
import { handle } from "vornix/foundation/handle";
import type { MenuList } from "../menu-list";
import { readCart } from "./keep-order";

/** An add that may have arrived, although its answer has not. */
export interface AddInDoubt {
  productId: string;
  /** With all that the guest has chosen for it. */
  dish: string;
  /** How many of the product the cart had. Its lines may get new ids meanwhile, or be removed. */
  before: number;
}

/**
 * Adds a dish once, even if the guest has to try again: a failure that is no refusal may mean that
 * only the answer was lost, and then the cart itself tells whether the dish is in it. It may come late,
 * so the next press looks for it again before it adds anything.
 */
export async function addOnce(
  store: MenuList,
  request: CartItemInput,
  token: Token,
): Promise<CartResponse> {
  const { productId, skuId, selectedIds, quantity, itemInstructions, guestName } = request;
  const dish = [productId, skuId, selectedIds, quantity, itemInstructions, guestName].join();
  const { addInDoubt } = store;
  const late = addInDoubt?.dish === dish && (await search(store, addInDoubt, shortPauses));
  const arrived = late || (addInDoubt && (await findOut(store, addInDoubt)));
  store.addInDoubt = null;
  if (arrived && arrived.dish === dish) return arrived;

  const { orderId, noOfCartItems } = store.cartModel;
  // After a restart, the lines of the cart aren't here yet.
  if (!orderId && noOfCartItems) await readCart(store);
  const before = countIn(store.cartModel.cartItems, productId);
  const [failure, answer] = await handle(ApiServices.Cart.addItem(token, request));
  if (answer?.order) return answer;
  if (isRefusal(failure)) throw failure;

  const added = { productId, dish, before };
  const reason = failure instanceof RetryRejected ? failure.cause : failure;
  // A service that has answered has done all that it will do.
  const found = await search(store, added, reason instanceof UnknownOutcome ? shortPauses : [0]);
  if (found) return found;
  store.addInDoubt = added;
  throw reason ?? new Error("No order in the answer");
}

/** The guest waits for it, also between the questions. */
async function search(store: MenuList, added: AddInDoubt, pauses: number[]) {
  const look = async () => (await handle(findOut(store, added)))[1] ?? undefined;
  store.rootStore.refreshInProgress = true;
  const [, found] = await handle(untilKnown(look, pauses));
  store.rootStore.refreshInProgress = false;
  return found;
}

/**
 * Looks on for a dish that may still come, while its guest does something else. Whoever orders
 * anything meanwhile learns of it that way.
 */
export async function untilItComes(store: MenuList): Promise<CartResponse | null> {
  const { addInDoubt: added } = store;
  const look = async () => {
    if (!added || store.addInDoubt !== added) return null;
    const [, found] = await handle(findOut(store, added));
    if (found) store.addInDoubt = null;
    return found ?? undefined;
  };
  return untilKnown(() => store.orderChanges.next(look));
}

/** Who changes a line of the same dish sees what is in the cart. */
export function endDoubt(store: MenuList, { productId }: { productId?: string }) {
  if (store.addInDoubt?.productId === productId) store.addInDoubt = null;
}

/** Who copies a line wants one more than they see; the copy before may not have come yet. */
export function endDoubtIfSeen(store: MenuList) {
  const { addInDoubt: added, cartModel } = store;
  if (added && countIn(cartModel.cartItems, added.productId) > added.before) endDoubt(store, added);
}

/** Had the first dish of an order arrived, the session would name the order now. */
async function hasOrder({ rootStore: { common, user } }: MenuList) {
  if (common.orderID) return true;
  await user.updateSession();
  return Boolean(common.orderID);
}

/** The cart service's reasons have codes of their own. */
const isRefusal = (failure: unknown) => /^(CRT|cart_)/.test(firstErrorOf(failure).code ?? "");

const countIn = (lines: { productId: string; quantity: number }[], productId: string) =>
  lines.reduce((sum, line) => (line.productId === productId ? sum + line.quantity : sum), 0);

async function findOut(store: MenuList, { productId, dish, before }: AddInDoubt) {
  const order = (await hasOrder(store)) ? await readCart(store) : null;
  return order && countIn(order.commerceItems ?? [], productId) > before ? { order, dish } : null;
}
