import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { hasText } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import type { OrderConfirmationModel } from "../order-confirmation-model";
import { CreateAnAccount } from "./invitations/create-an-account";
import { JoinEClub } from "./invitations/join-eclub";
import { TakeSurvey } from "./invitations/take-survey";
import { MarketingCard } from "./marketing-card";
import { NeedToMakeChanges } from "./need-to-make-changes";
import { PickUpMyOrder } from "./pick-up-my-order";
import { PickupDetails } from "./pickup-details";
import { AddressAndTimeDelivery } from "./place/address-and-time-delivery";
import { AddressAndTimePickup } from "./place/address-and-time-pickup";
import { AddressAndTimeToGoDelivery } from "./place/address-and-time-to-go-delivery";
import { openSurvey, siteSurveyLink, surveyLink } from "./survey";
import { ThanksForYourOrder } from "./thanks/thanks-for-your-order";

const { CATERING_DELIVERY, CATERING_PICKUP, TOGO_PICKUP, TOGO_DELIVERY } = ORDER_TYPES;

interface CardsProps {
  model: OrderConfirmationModel;
}

export const ConfirmationCards = observer(function ConfirmationCards({
  model,
  openDetails,
}: CardsProps & { openDetails: () => void }) {
  const { appAttributes } = useStore().common;
  const { orderInfo, marketingSectionData: offers } = model;
  const { orderType } = orderInfo;
  const steps = stepsFor(model);
  const isPickup = orderType === TOGO_PICKUP || orderType === CATERING_PICKUP;
  const { pickupByName, pickupByPhone, pickupMethod, ...car } = model.pickupDetails;
  return (
    <>
      <ThanksForYourOrder
        currentConceptCode={appAttributes?.currentConceptCode}
        customerEmail={orderInfo.email}
        customerName={orderInfo.name}
        items={orderInfo.items}
        modalOpen={openDetails}
        noOfItems={model.itemsTotalQuantity}
        orderAmount={model.showFormattedPrice(model.priceInfo.orderTotal)}
        orderNumber={orderInfo.orderNumber}
        orderType={orderType}
      />
      <Place model={model} />
      {steps.length > 0 && <PickUpMyOrder instructions={steps} />}
      {isPickup && (
        <PickupDetails
          carColor={car.carColor}
          carType={car.carType}
          isCurbsideTogo={model.isCurbsideTogo}
          isPickupLotside={pickupMethod?.toUpperCase() === "LOTSIDE"}
          pickUpContact={pickupByPhone}
          pickupName={pickupByName}
        />
      )}
      <Box
        _web={{
          display: "grid",
          gridTemplateColumns: { base: "1fr", xl: offers.length > 1 ? "1fr 1fr" : "1fr" },
        }}
      >
        {offers.map((offer, index) => (
          <MarketingCard key={String(index)} {...offer} cardsLength={offers.length} />
        ))}
      </Box>
      {orderType !== TOGO_DELIVERY && hasText("text.orderconf.needtomakechanges.title") && (
        <NeedToMakeChanges restaurantPhoneNumber={model.deliveryRestPhoneNumber} />
      )}
      <Invitations model={model} />
    </>
  );
});

/** The address and time of the pickup or delivery. */
const Place = observer(function Place({ model }: CardsProps) {
  const isApp = useIsPhoneApp();
  const { orderType } = model.orderInfo;
  if (orderType === CATERING_DELIVERY) return <AddressAndTimeDelivery {...model.deliveryAddress} />;
  if (orderType === TOGO_DELIVERY) {
    const { timeEstimate, togoDeliveryDetails } = model;
    return (
      <AddressAndTimeToGoDelivery
        timeEstimate={timeEstimate}
        togoDeliveryDetails={togoDeliveryDetails}
      />
    );
  }
  const { restName, restAddress, addressLineTwo, restPhone, ...times } = model.addressDetails;
  return (
    <AddressAndTimePickup
      address={model.lastOrderData?.restaurantAddres?.address}
      addressLineTwo={addressLineTwo}
      pickupOrderDateAndTime={isApp ? times.pickupTimeForMobile : times.pickupTime}
      pickupRestaurant={restName}
      pickupRestaurantAddress={restAddress}
      pickupRestaurantPhone={restPhone}
    />
  );
});

/** Returns the pickup instructions for this order. */
function stepsFor(model: OrderConfirmationModel) {
  const { inRest = [], curbsideEnabled, curbsideDisabled } = model.pickupMyOrderDetails;
  const { orderType } = model.orderInfo;
  if (model.pickupDetails.pickupMethod === "RESTAURANT" && inRest.length > 0) return inRest;
  // Whether the restaurant offers curbside pickup is unknown until its details have loaded.
  if (orderType !== TOGO_PICKUP || !model._restaurantDetail) return [];
  return (model.isCurbsideNotificationEnabled ? curbsideEnabled : curbsideDisabled) ?? [];
}

const Invitations = observer(function Invitations({ model }: CardsProps) {
  const root = useStore();
  const { common, orderConfirmation, user } = root;
  const isNarrow = useIsNarrow();
  const isApp = useIsPhoneApp();
  const survey = model.showTakeSurvey && surveyLink(model, isNarrow, isApp);
  const { desktop, mobile } = model.signUpSource;
  return (
    <>
      {!user.isLoggedIn && <CreateAnAccount createAccountAction={() => user.doLogin(true)} />}
      {model.showEclubField && (
        <JoinEClub
          currentConceptCode={common.appAttributes?.currentConceptCode}
          customerEmail={model.orderInfo.email}
          eclubExternalURL={model.eclubExternalURL}
          hideRestOfTheBrands={model.hideRestOfTheBrands}
          secondarySources={model.secondarySignupSources}
          subscribeAction={(email, clubs) =>
            orderConfirmation?.setJoinEClub(email, isNarrow ? mobile : desktop, clubs)
          }
        />
      )}
      {survey && isApp ? <TakeSurvey surveyAction={() => openSurvey(root, survey)} /> : null}
      {survey && !isApp ? <TakeSurvey href={siteSurveyLink(model, survey)} /> : null}
    </>
  );
});
