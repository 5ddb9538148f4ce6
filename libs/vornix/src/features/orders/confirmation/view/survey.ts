/*
 * Picks the survey that fits an order and completes its URL. A caller first gets the beginning of
 * the URL from surveyLink, which may be undefined, and then passes it to siteSurveyLink for a
 * plain link or to openSurvey, which also reports the event and leaves the page.
 */
import type { Root } from "vornix/core/root";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import type { OrderConfirmationModel } from "../order-confirmation-model";

const { CATERING_DELIVERY, CATERING_PICKUP, TOGO_PICKUP, TOGO_DELIVERY } = ORDER_TYPES;

/** Returns the beginning of the survey's URL. The order's id must be appended. */
export function surveyLink(model: OrderConfirmationModel, isMobile: boolean, isApp: boolean) {
  switch (model.orderInfo.orderType) {
    case CATERING_DELIVERY:
      return isMobile ? model.deliverySurveyMbUrl : model.deliverySurveyDeskUrl;
    case CATERING_PICKUP:
      return isMobile ? model.cateringSurveyMbUrl : model.cateringSurveyDeskUrl;
    case TOGO_PICKUP:
    case TOGO_DELIVERY:
      // Only to-go orders have a survey for the app. This check comes first because `isMobile` no
      // longer matters in the app.
      if (isApp) return model.togoSurveyAppUrl;
      return isMobile ? model.togoSurveyMbUrl : model.togoSurveyDeskUrl;
    default:
      // Order types without a survey end here, so callers must handle undefined.
      return undefined;
  }
}

/** Returns the survey's full URL for the web site. */
export function siteSurveyLink(
  { orderInfo, _restaurantDetail }: OrderConfirmationModel,
  link: string,
) {
  const { orderId = "", orderType } = orderInfo;
  // The id directly follows the link, so the link must end where the id's value belongs. Order 77
  // at restaurant 1234 gives the link followed by "77&u=1234&D=" and the order type.
  return `${link}${orderId}&u=${_restaurantDetail?.restaurantNumber ?? ""}&D=${orderType}`;
}

/** Opens the survey, with data about the order and the phone in its URL. */
export function openSurvey({ orderConfirmation, platformUtil }: Root, link: string) {
  if (!orderConfirmation) return;
  orderConfirmation.orderConfirmationTakeSurveyEvent({
    linkName: "Take Survey",
    pageName: "Order Confirmation",
  });
  const { orderInfo, _restaurantDetail } = orderConfirmation.orderConfirmationModel;
  // The keys become the names of the URL's parameters, so renaming one changes the URL. `Date` is
  // the day in UTC: at 9 p.m. in a zone five hours behind, it is already the next day.
  const facts = {
    apv: platformUtil.getApplicationVersion(),
    osv: platformUtil.getDeviceOS(),
    mak: platformUtil.getDeviceMake(),
    mod: platformUtil.getDeviceModel(),
    Date: new Date().toISOString().slice(0, 10),
    u: _restaurantDetail?.restaurantNumber,
    D: orderInfo.orderType,
  };
  // Values are encoded, since a device's name may contain spaces or "&". A missing value leaves
  // its parameter empty, as in "&u=".
  const query = Object.entries(facts).map(
    ([name, value]) => `&${name}=${encodeURIComponent(value ?? "")}`,
  );
  platformUtil.redirectToURL(link + orderInfo.orderId + query.join(""));
}
