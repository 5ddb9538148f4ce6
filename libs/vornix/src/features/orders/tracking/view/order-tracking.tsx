import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { useIsFocusedHook } from "vornix/widgets/hooks/use-is-focused-hook";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import CallForHelpSection from "vornix/widgets/sheets/call-for-help-section";
import { TryAgain } from "vornix/widgets/small/try-again";
import { BarHalf, LocationAndTimeBar } from "../../check/view/location-and-time-bar";
import type { OrderStatusModel } from "../order-status-model";
import { CurbsideDetails } from "./curbside-details";
import { OrderActions } from "./order-actions";
import { OrderStatusTracking } from "./order-status-tracking";
import { OrderTrackingSkeleton } from "./order-tracking-skeleton";
import { RefreshButton } from "./refresh-button";
import { useTrackedOrder } from "./use-tracked-order";

interface OrderTrackingProps {
  /** The token with which the order is opened. */
  tkn: string;
  /** Called in the app. The site uses a link. */
  onPayNow?: () => void;
  /** "email" if the page was opened from the confirmation e-mail. */
  source?: string;
}

export const OrderTracking = observer(function OrderTracking(props: OrderTrackingProps) {
  const { tkn, onPayNow } = props;
  const { model, refresh, refreshByItself } = useTrackedOrder(tkn);
  const isApp = useIsPhoneApp();
  usePageReport(props, model);
  if (!model) return <OrderTrackingSkeleton />;
  const refreshing = (
    <Refreshing
      model={model}
      refresh={model.orderTrackingTimeCounter ? refreshByItself : refresh}
    />
  );
  if (!model._checkSummary) {
    if (model.isCheckSummaryLoading) return <OrderTrackingSkeleton />;
    return (
      <TryAgain
        onTryAgain={refresh}
        text="Please try again, or call the restaurant."
        title="We can't show your order now"
      >
        {model.orderTrackingTimeCounter && refreshing}
      </TryAgain>
    );
  }
  const { vehicleInformation, isCurbsideTogo, parkingSpot } = model;
  const help = <HelpBar phoneNumber={model.restaurantPhoneNumber} />;
  return (
    <Box bg="role.card" flex={1}>
      <ScrollView flex={1} showsVerticalScrollIndicator={false}>
        <LocationAndTimeSection restaurantName={model.restaurantName} time={model.pickUpTime} />
        <HStack justifyContent="space-between" p={4} space={3}>
          <Text fontSize="sm" variant="checkText">
            {model.orderId}
          </Text>
          <Text fontSize="sm" variant="checkAmount">
            {model.amount}
          </Text>
        </HStack>
        <OrderStatusTracking model={model}>{refreshing}</OrderStatusTracking>
        <OrderActions model={model} onPayNow={onPayNow} />
        {isCurbsideTogo && vehicleInformation && (
          <Box p={4}>
            <CurbsideDetails {...vehicleInformation} parkingSpotNumber={parkingSpot} />
          </Box>
        )}
        {!isApp && help}
      </ScrollView>
      {isApp && help}
    </Box>
  );
});

export const LocationAndTimeSection = (props: { restaurantName?: string; time: string }) => (
  <LocationAndTimeBar
    location={
      <BarHalf
        iconName="location"
        title={t("ot.header.pickupfrom", "Pickup from")}
        value={props.restaurantName}
      />
    }
    time={
      <BarHalf iconName="clock" title={t("ot.header.pickupon", "Pickup on")} value={props.time} />
    }
  />
);

interface RefreshingProps {
  model: OrderStatusModel;
  refresh: () => void;
}

const Refreshing = observer(function Refreshing({ model, refresh }: RefreshingProps) {
  // Automatic refreshes pause while another page covers this one.
  const isInFront = useIsFocusedHook();
  const isPickedUp = model.orderTrackingStatusStates.some((step) => step.isLast && step.isCurrent);
  return (
    <RefreshButton
      countThreshold={model.orderTracingCounterThreshold}
      handleRefresh={refresh}
      isCheckSummaryLoading={model.isCheckSummaryLoading}
      isCounterEnabled={model.orderTrackingTimeCounter}
      stopCounter={isPickedUp || !isInFront}
    />
  );
});

function HelpBar({ phoneNumber }: { phoneNumber?: string }) {
  const { bottom } = useInsets();
  if (!phoneNumber) return null;
  return (
    <Box borderColor="themeSectionSeparator" borderTopWidth={1} pb={`${bottom}px`} py={1}>
      <CallForHelpSection restaurantPhoneNumber={phoneNumber} />
    </Box>
  );
}

/**
 * Reports the page view once the order has loaded. Without a known `source`, assumes that short
 * tokens come from text messages, and longer ones from the confirmation page.
 */
function usePageReport({ tkn, source }: OrderTrackingProps, model?: OrderStatusModel) {
  const { analyticsModel } = useStore().user;
  const isLoaded = Boolean(model?._checkSummary);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a visit is reported once
  useEffect(() => {
    if (!isLoaded) return;
    const from =
      source === "email" ? "ConfirmationEmail" : tkn.length > 12 ? "ConfirmationPage" : "SMS";
    analyticsModel.dispatchPageViewSourceEvent("Order Status", from, model?.orderId);
  }, [isLoaded]);
}
