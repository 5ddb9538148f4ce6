import type { ReactNode } from "react";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { Box } from "vornix/ui/elements/box";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { Checkout } from "../checkout";
import { PaymentStage } from "../payment/view/testing/payment-stage";
import { ContactDetails } from "./contact/contact-details";
import { PickupDetails } from "./pickup-details/pickup-details";
import { PickupMethod } from "./pickup-method/pickup-method";

const { CATERING_DELIVERY } = ORDER_TYPES;

const address = {
  address1: "12 Lake Street",
  address2: "Apt 4",
  city: "Orlando",
  state: "FL",
  postalCode: "32801",
};

const attributes = {
  currentConceptCode: "PQ",
  concept: { conceptCode: "PQ", conceptCodeDesc: "Pennafor" },
  dOBMandatoryonSignup: true,
  orderDescEnabled: true,
  configs: { startYear: "1930", endYear: "2020", onlineorder_enable_crm_precheck: "true" },
};

interface CheckoutStageProps {
  children: ReactNode;
  prepare: (checkout: Checkout) => void;
}

const CheckoutStage = ({ children, prepare }: CheckoutStageProps) => (
  <PaymentStage
    isScreen
    prepare={(_, store) => {
      const checkout = new Checkout(store);
      store.checkout = checkout;
      checkout.contactInfoModel.setAppAttributes(attributes as never);
      checkout.orderInstructionModel.setAppAttributes(attributes as never);
      store.common._appAttributes = attributes as never;
      store.common.accordionModel.setFormSubmitted();
      prepare(checkout);
    }}
  >
    <ScrollView flex={1}>
      <Box bg="mobileOrderDetailsBg">{children}</Box>
    </ScrollView>
  </PaymentStage>
);

export const CateringDelivery = () => (
  <CheckoutStage
    prepare={({ locationModel, orderInstructionModel, timeModel, pickupInfoModel }) => {
      const session = { orderContext: { orderTypeValue: CATERING_DELIVERY } } as never;
      orderInstructionModel.setSessionDetails(session);
      timeModel.setSessionDetails(session);
      const packed = { foodItemPresent: true, soupItemPresent: true, beverageItemPresent: true };
      orderInstructionModel.setCheckoutAttributes({ complimentaryItemEnabled: true, ...packed });
      locationModel.deliveryAddress = address;
      const restaurant = { ...address, restaurantName: "Orlando Millenia", zip: "32839" };
      locationModel.location = { ...restaurant, phoneNumber: "" };
      pickupInfoModel.isPickingOrder = true;
    }}
  >
    <PickupDetails />
    <PickupMethod />
  </CheckoutStage>
);

export const MissingContact = () => (
  <CheckoutStage
    prepare={({ ageConfirmModel, contactInfoModel }) => {
      ageConfirmModel.isOrderContainAlcoholItem = true;
      Object.assign(contactInfoModel, { phoneNumberVisible: true, lName: "O", eclubeYear: "1990" });
      contactInfoModel.showFormError = true;
    }}
  >
    <ContactDetails isPlaceOrderClicked={1} />
  </CheckoutStage>
);

export const MissingVehicle = () => (
  <CheckoutStage
    prepare={({ pickupInfoModel, pickupMethodModel }) => {
      pickupInfoModel.isPickupEligible = true;
      pickupInfoModel.inRestaurantPickupAvailable = true;
      pickupInfoModel.isCurbsidePickupSelected = true;
      pickupInfoModel.isPickingOrder = true;
      pickupMethodModel.pickupMethod = "LOTSIDE";
    }}
  >
    <PickupMethod />
  </CheckoutStage>
);
