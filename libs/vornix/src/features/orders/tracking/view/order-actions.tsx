import { observer } from "mobx-react-lite";
import ApiServices from "vornix/api/api-services";
import type { PlatformUtil } from "vornix/core/platform-util";
import { useStore } from "vornix/core/use-store";
import { CurbsideCheckinSource } from "vornix/foundation/curbside";
import { getEnvProps } from "vornix/foundation/environment";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { stickyAtBottom } from "vornix/widgets/layout/window-position";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { useSiteLink } from "vornix/widgets/tracking/use-site-link";
import type { OrderStatusModel } from "../order-status-model";

interface OrderActionsProps {
  model: OrderStatusModel;
  /** Called in the app. The site uses a link. */
  onPayNow?: () => void;
}

/**
 * The buttons to pay the order and to check in. On the site, the first of them stays visible while
 * the page scrolls.
 */
export const OrderActions = observer(function OrderActions({ model, onPayNow }: OrderActionsProps) {
  const { amount, tokenID = "" } = model;
  const hasMobilePay = useHasMobilePay();
  const isToBePaid = hasMobilePay && model.isPayNowButtonEnabled;
  const payPath = `/pay?paymentCode=${encodeURIComponent(tokenID)}&from=order-tracking`;
  const payLink = useSiteLink(payPath, { inApp: onPayNow });
  return (
    <>
      {isToBePaid && (
        <Box _web={stickyAtBottom} bg="role.card" p={4}>
          <TrackComp dataLinkInfo={`Pay Now | Token ${tokenID}`}>
            <Pressable
              direction="row"
              justifyContent="space-between"
              variant="orderTrackingCurbsideCheckPrimary"
              {...payLink}
            >
              <Text variant="orderStatusPayNowButtonText">
                {t("button.ot_paynow.text", "Pay Now")}
              </Text>
              <Text variant="orderStatusPayNowButtonText">{amount}</Text>
            </Pressable>
          </TrackComp>
        </Box>
      )}
      {canCheckIn(model) && (
        <Box
          _web={isToBePaid ? undefined : stickyAtBottom}
          bg="role.card"
          p={4}
          pt={isToBePaid ? 0 : 4}
        >
          <CheckInButton look={isToBePaid ? "Secondary" : "Primary"} model={model} />
        </Box>
      )}
    </>
  );
});

/** True if the guest can pay online. */
function useHasMobilePay() {
  const { isAppMobilePayEnabled, isWebMobilePayEnabled } = useStore().common.appAttributes ?? {};
  const isApp = useIsPhoneApp();
  return isWebMobilePayEnabled || (isApp && isAppMobilePayEnabled);
}

const canCheckIn = (model: OrderStatusModel) =>
  model.isCurbsideTogo &&
  !(model.isCheckedIn || model.isOrderCheckClosed || model.isOrderCancelled);

interface CheckInButtonProps {
  model: OrderStatusModel;
  look: "Primary" | "Secondary";
}

const CheckInButton = observer(function CheckInButton({ model, look }: CheckInButtonProps) {
  const { platformUtil } = useStore();
  const isOpen = Boolean(model.isCheckInAvailable || model.isCheckInAvailableByTimeCondition);
  const minutes = model.checkInAvailableAfter;
  const isApp = useIsPhoneApp();
  const link = useSiteLink(checkInPath(model.tokenID), {
    inApp: () => openCheckIn(platformUtil, model.tokenID),
  });
  return (
    <>
      <Pressable
        isDisabled={!isOpen}
        opacity={isOpen ? 1 : 0.4}
        variant={`orderTrackingCurbsideCheck${look}`}
        {...((isOpen || isApp) && link)}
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

const checkInPath = (tokenID = "") =>
  `/customer-service/curbside-checkin?tkn=${encodeURIComponent(tokenID)}&source=${source}`;

/** Opens the check-in of this order. */
function openCheckIn(platformUtil: PlatformUtil, tokenID = "") {
  if (getEnvProps().CURBSIDE_FLOW_DISABLED !== "true") {
    platformUtil.navigateToRoute("/CurbsideCheckin", [
      { name: "checkInSource", value: source },
      { name: "tokenId", value: tokenID },
    ]);
    return;
  }
  platformUtil.redirectToURL(ApiServices.Config.getDefaultAPIPrefix() + checkInPath(tokenID));
}
