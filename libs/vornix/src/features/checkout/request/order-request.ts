import ApiServices from "vornix/api/api-services";
import { formatAMPM, formatDate, getLocalISODateString } from "vornix/foundation/dates";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { PickupMethod } from "vornix/foundation/payment-flow";
import type { ClockTime } from "vornix/foundation/time-kinds";
import type { Checkout } from "../checkout";
import { utensils } from "./utensils";

const { TOGO_PICKUP, CATERING_PICKUP, CATERING_DELIVERY, TOGO_DELIVERY } = ORDER_TYPES;

/** Builds the request that places the order, without its payments. */
export function orderRequest(store: Checkout, due: ClockTime) {
  const { contactInfoModel: contact, orderInstructionModel: instructions } = store;
  const { cartOrder, pickupInfoModel, breadSticksModel } = store;
  const isAtCar = store.pickupMethodModel.pickupMethod === PickupMethod.LOTSIDE;
  return {
    orderId: cartOrder?.orderId ?? "",
    ...carFields(store, isAtCar),
    legalDrinkingAgeConfirmation: store.ageConfirmModel.isAgeConfirmed ? "yes" : "no",
    paymentAlreadyProcessed: false,
    requestedPickupDate: formatDate(due),
    requestedPickupTime: formatAMPM(due),
    emailId: contact.emailId,
    instructions: instructions.specialInstructions,
    firstName: contact.fName,
    lastName: contact.lName,
    phoneNumber: isAtCar ? pickupInfoModel.curbSideMobile : contact.phoneNumber,
    phoneType: "Primary",
    utensilsBean: utensils(instructions),
    totalBreadCount: breadSticksModel.isBreadCountEnabled
      ? String(breadSticksModel.totalBreadCount)
      : "",
    ...eclubFields(store),
    complaint: "",
    confirmLocation: false,
    confirmEmailId: contact.emailId,
    clientIp: "",
    correlationId: "",
    customerLocalDate: getLocalISODateString(new Date()),
    ...handOverFields(store),
  };
}

/** The guest's car, for curbside pickup. */
function carFields({ cartOrder, pickupInfoModel }: Checkout, isAtCar: boolean) {
  const isPickup = cartOrder?.orderType === TOGO_PICKUP || cartOrder?.orderType === CATERING_PICKUP;
  if (!isAtCar || !isPickup) return { carType: null, carColor: null, carService: false };
  const { vehicleType: carType, vehicleColor: carColor } = pickupInfoModel;
  return { carType, carColor, carService: Boolean(carType && carColor) };
}

/** The fields for joining the eClub with the order. */
function eclubFields({ contactInfoModel: contact, isApp, appAttributes }: Checkout) {
  if (!contact.enableSpecialOffers || !contact.splOffer) {
    return { emailSignupSource: "", brandOptin: false };
  }
  return {
    emailSignupSource: isApp
      ? ApiServices.Config.getSignUpSource("CHECKOUT").appSource
      : appAttributes?.configs?.onlineorder_crm_signup_source,
    brandOptin: true,
    ...(contact.showDOBFields &&
      contact.isDOBValid && {
        dobYear: contact.eclubeYear,
        dobMonth: contact.eclubeMonth,
        dobDay: contact.eclubeDate,
      }),
  };
}

/** The person who receives the order, and the instructions for a delivery's driver. */
function handOverFields(store: Checkout) {
  const { cartOrder, pickupInfoModel: pickup, orderInstructionModel: instructions } = store;
  if (cartOrder?.orderType === CATERING_DELIVERY) {
    return {
      deliveryOccasion: instructions.occasionSelected,
      receiverName: pickup.pickupPerson,
      receiverPhoneNumber: pickup.receiverMobile,
      deliveryInstruction: pickup.deliveryDriverInfo,
    };
  }
  if (cartOrder?.orderType !== TOGO_DELIVERY) return { pickupName: pickup.pickupPerson };
  const { deliveryAddress, knownSuites } = store.locationModel;
  const suite = deliveryAddress?.address2;
  return {
    pickupName: pickup.pickupPerson,
    deliveryDropOffOption: instructions.meetAtDoor ? "MEET_AT_MY_DOOR" : "LEAVE_AT_DOOR",
    driverInstructions: instructions.driverInstructions,
    ...(store.formState._isQuoteUpdated && { quote: instructions.togoDeliveryQuote }),
    // Also sent if the guest has deleted the order's suite. Otherwise, the services would keep it.
    ...((suite || knownSuites.some(Boolean)) && { address2: suite }),
  };
}
