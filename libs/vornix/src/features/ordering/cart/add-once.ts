import ApiServices from "vornix/api/api-services";
import { firstErrorOf } from "vornix/api/errors/first-error";
import type { Token } from "vornix/api/services/service";
import type { CartItemInput } from "vornix/api/types/cart-types";
import type { CartAnswer } from "vornix/api/types/order-types";
import { handle } from "vornix/foundation/handle";
import type { MenuList } from "../menu-list";
import { readCart } from "./keep-order";

/** An add that may have arrived, although its answer has not. */
export interface AddInDoubt {
  productId: string;
  /** With all that the guest has chosen for it. */
  dish: string;
  /** The lines that the cart had before. */
  linesBefore: ReadonlySet<string>;
}

/**
 * Adds a dish once, even if the guest has to try again: a failure that is no refusal may mean that
 * only the answer was lost, and then the cart itself tells whether the dish is in it. As long as it
 * doesn't, nothing more is added.
 */
export async function addOnce(
  store: MenuList,
  request: CartItemInput,
  token: Token,
): Promise<CartAnswer> {
  const { productId, skuId, selectedIds, quantity, itemInstructions, guestName } = request;
  const dish = [productId, skuId, selectedIds, quantity, itemInstructions, guestName].join();
  const arrived = store.addInDoubt && (await findOut(store, store.addInDoubt));
  if (arrived && arrived.dish === dish) return arrived;

  const { orderId, noOfCartItems } = store.cartModel;
  // After a restart, the lines of the cart aren't here yet.
  if (!orderId && noOfCartItems) await readCart(store);
  const linesBefore = new Set(store.cartModel.cartItems.map(({ id }) => id));
  const [failure, answer] = await handle(ApiServices.Cart.addItem(token, request));
  if (answer?.order) return answer;
  if (!isRefusal(failure)) {
    store.addInDoubt = { productId, dish, linesBefore };
    const [, found] = await handle(findOut(store, store.addInDoubt));
    if (found) return found;
  }
  throw failure ?? new Error("No order in the answer");
}

/** Had the first dish of an order arrived, the session would name the order now. */
async function hasOrder({ rootStore: { common, user } }: MenuList) {
  if (common.orderID) return true;
  await user.updateSession();
  return Boolean(common.orderID);
}

/** The cart service's reasons have codes of their own. */
const isRefusal = (failure: unknown) => /^(CRT|cart_)/.test(firstErrorOf(failure).code ?? "");

async function findOut(store: MenuList, { productId, dish, linesBefore }: AddInDoubt) {
  const order = (await hasOrder(store)) ? await readCart(store) : null;
  store.addInDoubt = null;
  // A line that has been changed meanwhile may have another id, too.
  const hasArrived = order?.commerceItems?.some(
    (line) => line.productId === productId && !linesBefore.has(line.id),
  );
  return order && hasArrived ? { order, dish } : null;
}
