import { parseHTMLInnerText } from "vornix/foundation/html-text";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { t } from "vornix/foundation/texts";
import type { DialogDescription } from "../dialog";
import type { MenuList } from "../menu-list";

export const paragraph = (html = "") => `<p>${html}</p>`;

/** The restaurant's phone number, such as "(555) 123-4567". */
export const restaurantPhone = ({ orderSettingsModel }: MenuList) =>
  orderSettingsModel.formatPhoneNumber(
    orderSettingsModel.currentRestaurant?.contactDetail.phoneDetail?.[0]?.phoneNumber,
  );

const amountLimit = ({ cartModel }: MenuList) => `$${cartModel._maxThresholdOrderAmount}`;

export const isDeliverySession = ({ rootStore }: MenuList) =>
  rootStore.user.sessionDetails?.orderContext?.orderTypeValue === ORDER_TYPES.TOGO_DELIVERY;

export function reportError(store: MenuList, faultCode: string, faultDescription?: string | null) {
  const data = { faultCode, faultDescription };
  store.rootStore.platformUtil.dispatchEvent("AnalyticsEvent", "errorCode", data);
}

/** The dialog for an order above the maximum amount for online orders. */
export function amountDialog(
  store: MenuList,
  code: string,
  isDelivery: boolean,
): DialogDescription {
  const kind = isDelivery ? "ext_delivery_items" : "items";
  const values = [amountLimit(store), restaurantPhone(store)];
  const title = t(
    `error.title.${kind}_cart_amount_exceeds_threshold`,
    "Max Amount Exceeded",
    values,
  );
  const textKey = `error.${kind}_cart_amount_exceeds_threshold`;
  reportError(store, `${code} | ${title}`, parseHTMLInnerText(t(textKey, "", values)));
  if (isDelivery) return { title, message: parseHTMLInnerText(t(textKey, "")) };
  return {
    title,
    options: { isRichText: true, i18ResourceString: textKey, params: { ...values } },
  };
}
