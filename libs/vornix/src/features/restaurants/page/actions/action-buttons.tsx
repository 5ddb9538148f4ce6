import { observer } from "mobx-react-lite";
import type { ComponentType } from "react";
import { useStore } from "vornix/core/use-store";
import { appendProtocolToLink } from "vornix/foundation/links";
import { ACTION_BUTTON_TYPES as ids } from "vornix/foundation/restaurant-constants";
import { Box } from "vornix/ui/elements/box";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { usePageModel } from "../use-page-model";
import { ApplyNowBtn, HappHourBtn, LiveMusicBtn, PrivateDiningBtn } from "./link-buttons";
import { OrderAheadBtn } from "./order-ahead-btn";
import { OrderButtonSection } from "./order-button-section";
import { ViewMenuBtn } from "./view-menu-btn";

interface ActionButtionsProps {
  /** Starts a to-go order, if the restaurant takes these online. */
  onPress: () => unknown;
  orderTogoDisabled: boolean;

  // The group's own pages pass these two. They have no effect.
  restaurantInfo?: unknown;
  hideWaitlistSection?: boolean;
}

const buttons: Record<string, ComponentType | undefined> = {
  [ids.VIEW_MENU_BTN]: ViewMenuBtn,
  [ids.ORDER_AHEAD_BTN]: OrderAheadBtn,
  [ids.APPLY_NOW_BTN]: ApplyNowBtn,
  [ids.HAPPY_HOUR_BTN]: HappHourBtn,
  [ids.LIVE_MUSIC_BTN]: LiveMusicBtn,
  [ids.PRIVATE_DINING_BTN]: PrivateDiningBtn,
};

/** The buttons of the restaurant's page, in the order that the settings give. */
export const ActionButtions = observer(function ActionButtions(props: ActionButtionsProps) {
  const { onPress, orderTogoDisabled } = props;
  const { platformUtil } = useStore();
  const model = usePageModel();
  const { features, actionButtonLinks } = model.selectedRestaurantInLocation ?? {};
  const openPartner = () =>
    platformUtil.openNewUrlTab(appendProtocolToLink(actionButtonLinks?.thirdPartyToGoLink));
  const isNarrow = useIsNarrow();
  const isOrderingSticky = isNarrow && !model.isReservingInBar && model.isOrderOnlineButtonSticky;
  return (
    <Box
      _web={{ bg: "transparent" }}
      bg="role.page"
      py={6}
      rowGap="10px"
      variant="restaurantDetails_ActionButtons_ViewMenu_Box"
    >
      {!isOrderingSticky && (
        <OrderButtonSection
          disabled={orderTogoDisabled}
          hideCTA={model.hideDisabledOrderOnlineCTA && orderTogoDisabled}
          isInStack
          onPress={features?.onlineTogoEnabled ? onPress : openPartner}
        />
      )}
      {model.actionButtonsOrder.map((id, index) => {
        const Found = Object.hasOwn(buttons, id) ? buttons[id] : undefined;
        return Found && <Found key={id + String(index)} />;
      })}
    </Box>
  );
});
