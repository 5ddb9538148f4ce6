import { getLocalISODateString } from "vornix/foundation/dates";
import type { DineInOrder } from "./dine-in-order";

/** Dine-in orders need no utensils. */
const utensils = {
  noOfGuests: null,
  heatingKitIncluded: false,
  silverwareQty: 0,
  plateQty: null,
  bowlsQty: null,
  butterIncluded: false,
  cupQty: null,
  iceIncluded: false,
  silverwareIncluded: false,
  breadIncluded: null,
  condimentsList: null,
  platesIncluded: false,
  bowlsIncluded: false,
  cupsIncluded: false,
};

/** Builds the request for submitting the order. The whole amount is paid at the restaurant. */
export function preOrderRequest(store: DineInOrder) {
  const { contactInfoModel: contact, dineInOrderModel: model, cartOrder, rootStore } = store;
  if (!cartOrder) throw new Error("There is no order");
  const { actualPickupDate, actualPickupTime } = rootStore.user.sessionDetails?.orderContext ?? {};
  return {
    orderId: rootStore.common.orderID ?? "",
    carType: null,
    carColor: null,
    legalDrinkingAgeConfirmation: "no",
    paymentAlreadyProcessed: false,
    emailId: contact.emailId,
    instructions: model.specialInstructions,
    firstName: contact.fName,
    lastName: contact.lName,
    phoneNumber: contact.phoneNumber,
    phoneType: "Primary",
    totalBreadCount: null,
    brandOptin: model.splOffer,
    emailSignupSource: model.splOffer
      ? rootStore.common.appAttributes?.configs?.dineinorder_crm_signup_source
      : null,
    complaint: "",
    confirmLocation: false,
    carService: false,
    confirmEmailId: contact.emailId,
    requestedPickupDate: actualPickupDate,
    requestedPickupTime: actualPickupTime,
    utensilsBean: utensils,
    paymentCollection: [{ inStorePayment: { amount: cartOrder.priceInfo?.total } }],
    clientIp: "",
    correlationId: "",
    customerLocalDate: getLocalISODateString(new Date()),
  };
}
