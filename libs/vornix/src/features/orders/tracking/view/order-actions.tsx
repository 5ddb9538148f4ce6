import { observer } from "mobx-react-lite";
import ApiServices from "vornix/api/api-services";
import type { PlatformUtil } from "vornix/core/platform-util";
import { useStore } from "vornix/core/use-store";
import { CurbsideCheckinSource } from "vornix/foundation/curbside";
import { getEnvProps } from "vornix/foundation/environment";
import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import type { OrderStatusModel } from "../order-status-model";

interface OrderActionsProps {
  model: OrderStatusModel;
  onPayNow: () => void;
}

/** What the guest can do for the order: pay it, and tell the restaurant that they are there. */
export const OrderActions = observer(function OrderActions({ model, onPayNow }: OrderActionsProps) {
  const { amount, isPayNowButtonEnabled: isToBePaid, tokenID } = model;
  return (
    <VStack space={3}>
      {isToBePaid && (
        <TrackComp dataLinkInfo={`Pay Now | Token ${tokenID}`}>
          <Pressable
            direction="row"
            justifyContent="space-between"
            onPress={() => onPayNow()}
            variant="orderTrackingCurbsideCheckPrimary"
          >
            <Text variant="orderStatusPayNowButtonText">
              {t("button.ot_paynow.text", "Pay Now")}
            </Text>
            <Text variant="orderStatusPayNowButtonText">{amount}</Text>
          </Pressable>
        </TrackComp>
      )}
      <CheckInButton look={isToBePaid ? "Secondary" : "Primary"} model={model} />
    </VStack>
  );
});

interface CheckInButtonProps {
  model: OrderStatusModel;
  look: "Primary" | "Secondary";
}

const CheckInButton = observer(function CheckInButton({ model, look }: CheckInButtonProps) {
  const { platformUtil } = useStore();
  const isOver = model.isOrderCheckClosed || model.isOrderCancelled;
  if (!model.isCurbsideTogo || model.isCheckedIn || isOver) return null;
  const isOpen = Boolean(model.isCheckInAvailable || model.isCheckInAvailableByTimeCondition);
  const minutes = model.checkInAvailableAfter;
  return (
    <>
      <Pressable
        isDisabled={!isOpen}
        onPress={() => openCheckIn(platformUtil, model.tokenID)}
        opacity={isOpen ? 1 : 0.4}
        variant={`orderTrackingCurbsideCheck${look}`}
      >
        <Text variant={`orderStatusCurbsideCheckInButton${look}`}>
          {t("button.ot_curbside.text", "Check In When You Arrive")}
        </Text>
      </Pressable>
      {!isOpen && minutes > 0 && minutes < 60 && (
        <Text variant="curbsideCheckInAvailableText">
          {t(
            "text.ot_curbside.info",
            `Curbside Check in will be available ${minutes} min before the pickup.`,
            [minutes],
          )}
        </Text>
      )}
    </>
  );
});

const source = CurbsideCheckinSource.KV_ORDERTRACKING;

/** Checks in this very order, whichever the phone awaits. */
function openCheckIn(platformUtil: PlatformUtil, tokenID = "") {
  if (getEnvProps().CURBSIDE_FLOW_DISABLED !== "true") {
    platformUtil.navigateToRoute("/CurbsideCheckin", [
      { name: "checkInSource", value: source },
      { name: "tokenId", value: tokenID },
    ]);
    return;
  }
  const query = `tkn=${encodeURIComponent(tokenID)}&source=${source}`;
  const site = ApiServices.Config.getDefaultAPIPrefix();
  platformUtil.redirectToURL(`${site}/customer-service/curbside-checkin?${query}`);
}
