import { observer } from "mobx-react-lite";
import { useState } from "react";
import type { Root } from "vornix/core/root";
import { useStore } from "vornix/core/use-store";
import { inBackground } from "vornix/foundation/guards/in-background";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { t } from "vornix/foundation/texts";
import { Button } from "vornix/ui/elements/button";
import { Spinner } from "vornix/ui/elements/spinner";
import type { StyleRecord } from "vornix/ui/style/style-types";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { openLocations } from "../open-locations";
import { filledLabel, homeButton, homeCaption } from "./home-button";

/** Opens the menu, unless the guest must first switch to pickup or choose a restaurant. */
function beginOrder(root: Root) {
  const { menuList, platformUtil } = root;
  const { currentRestaurant, orderType } = menuList?.orderSettingsModel ?? {};
  const isForTable = orderType === ORDER_TYPES.ORDER_AHEAD;
  if (isForTable && currentRestaurant?.features?.orderAheadEnabled) askToSwitch(root);
  else if (menuList?.isLocationSelectionMandatory) openLocations(root);
  else platformUtil.navigateToRoute("/menu");
}

function askToSwitch({ appMessages, dineInOrder, platformUtil }: Root) {
  async function switchToPickup() {
    if (!dineInOrder) return;
    await dineInOrder.dineInToPickupSwitch();
    platformUtil.navigateToRoute("/menu");
  }
  appMessages.showError(
    t("error.title.switch_location_to_togo", "Switch to order VoZe"),
    t("error.subtitle.switch_location_to_togo", "would you like to switch your order?"),
    null,
    {
      okBtnText: t("error.cta.ok.start_togo", "YES START A TOGO ORDER"),
      okBtnOnClick: () => inBackground(switchToPickup()),
      cancelBtnText: t("error.cta.cancel.keep_order_ahead", "KEEP ORDER AHEAD"),
    },
  );
}

/** The style of the order button if the reservation button is above it. */
const outlined = {
  bg: "bodyBg",
  borderColor: "secondary.300",
  borderWidth: 1,
  shadow: 0,
} satisfies StyleRecord;

export const OrderOnlineCta = observer(function OrderOnlineCta({
  isPrimary,
}: {
  isPrimary: boolean;
}) {
  const root = useStore();
  const [isBusy, setIsBusy] = useState(false);
  const caption = t("label.restdetails.actionbuttons.orderfromhere", "ORDER TO GO");
  function order() {
    setIsBusy(true);
    // Lets the spinner render before the menu opens.
    setTimeout(() => {
      beginOrder(root);
      setIsBusy(false);
    }, 1);
  }
  return (
    <TrackComp dataLinkInfo="Homescreen|order now">
      <Button
        {...homeButton}
        {...(!isPrimary && outlined)}
        _pressed={{ opacity: 0.8 }}
        _text={{ ...homeCaption, ...(isPrimary ? filledLabel : { color: "secondary.300" }) }}
        accessibilityLabel={caption}
        onPress={order}
        variant="HomescreenOrderOnlineCta"
      >
        {isBusy ? (
          <Spinner color={isPrimary ? "white" : "secondary.300"} size="sm" />
        ) : (
          caption.toUpperCase()
        )}
      </Button>
    </TrackComp>
  );
});
