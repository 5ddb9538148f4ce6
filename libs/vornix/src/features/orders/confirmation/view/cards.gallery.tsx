import { runInAction } from "mobx";
import type { LastOrder } from "vornix/api/services/confirmation-service";
import { useStore } from "vornix/core/use-store";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { initi18n } from "vornix/foundation/texts";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { brand, Stage } from "../../../../../../../gallery/stage";
import appConfigData from "../../../../../../../sandbox/domains/texts.json";
import { OrderConfirmation } from "../order-confirmation";
import { ConfirmationCards } from "./confirmation-cards";

void initi18n({ appConfigData });
const phoneDetail = [{ type: "Primary", phoneNumber: "4075551001" }];
const restaurantAddres = {
  address: { street1: "1537 Conroy Road", city: "Orlando", stateCode: "FL", zipCode: "32839" },
  phoneDetail,
};
const shippingGroup = {
  firstName: "ana",
  lastName: "Ortega",
  emailId: "ana@example.com",
  address1: "120 Lake Avenue",
  address2: "Suite 4",
  city: "Orlando",
  stateName: "Florida",
  postalCode: "32801",
  country: "USA",
  phoneNumber: "4075550142",
  extDeliveryTrackingUrl: "https://courier.example.com/1",
  deliveryDropOffOption: "LEAVE_AT_DOOR",
};
const tomorrow = new Date(Date.now() + 86_400_000);
const deliveryDate = tomorrow.toLocaleDateString("en-US", {
  month: "2-digit",
  day: "2-digit",
  year: "numeric",
});

/** A delivery order in the services' format. */
const delivered = (orderType: number) =>
  ({
    order: {
      orderId: "o1",
      orderNumber: "11111112",
      orderType,
      restaurantAddres,
      shippingGroup,
      restaurantName: "Orlando Millenia",
      deliveryDate,
      deliveryTime: "06:15 PM",
      commerceItems: [{ quantity: 3 }],
      priceInfo: { total: 214.5 },
      specialInstruction: { noOfGuests: "12", instructionText: "Please ring at the back door." },
    },
  }) as unknown as LastOrder;

function Cards() {
  const model = useStore().orderConfirmation?.orderConfirmationModel;
  return model ? (
    <ScrollView>
      <ConfirmationCards model={model} openDetails={() => {}} />
    </ScrollView>
  ) : null;
}

const Confirmed = ({ orderType }: { orderType: number }) => (
  <Stage
    isScreen
    prepare={(store) =>
      runInAction(() => {
        const attributes = { currentConceptCode: brand, concept: {}, configs: {} };
        store.common._appAttributes = attributes as never;
        const confirmation = new OrderConfirmation(store);
        confirmation.orderConfirmationModel.setAppAttributes(attributes as never);
        confirmation.orderConfirmationModel.setLastOrderData(delivered(orderType));
        store.orderConfirmation = confirmation;
      })
    }
  >
    <Cards />
  </Stage>
);

export const Catering = () => <Confirmed orderType={ORDER_TYPES.CATERING_DELIVERY} />;
export const Courier = () => <Confirmed orderType={ORDER_TYPES.TOGO_DELIVERY} />;
