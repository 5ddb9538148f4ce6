import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { inBackground } from "vornix/foundation/guards/in-background";
import { t } from "vornix/foundation/texts";
import type { ColorToken } from "vornix/theme/colors/color-tokens";
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { Text } from "vornix/ui/elements/text";
import { TooltipPopover } from "vornix/widgets/tooltips/tooltip-popover";
import { TrackComp } from "vornix/widgets/tracking/track-comp";

/** The milliseconds after which the popover closes by itself. */
const readingTime = 7_500;

/** Explains the guest picks. Closes after `readingTime`, or when the guest confirms. */
export const GuestPopover = observer(function GuestPopover() {
  const { menuListModel } = useMenuList();
  const { isRecommendationAlreadyViewed, route } = menuListModel;
  useEffect(() => {
    inBackground(menuListModel.getIsRecommendationAlreadyViewed());
  }, [menuListModel]);
  const isShown = route === "recommendations" && !isRecommendationAlreadyViewed;
  useEffect(() => {
    if (!isShown) return;
    const close = () => menuListModel.setIsRecommendationAlreadyViewed(true);
    const timer = setTimeout(close, readingTime);
    return () => clearTimeout(timer);
  }, [isShown, menuListModel]);
  return isShown ? (
    <TooltipPopover
      alignArrowTip="center"
      arrowColor="guestFavouritePopOverBGColor"
      backdropColor="guestPopoverBackdropColor"
      paddingFromTop="10px"
      popoverBody={<InfoTooltip headerColor="guestFavouritePopOverBGColor" />}
    />
  ) : null;
});

interface InfoTooltipProps {
  headerColor?: ColorToken;
  bodyColor?: ColorToken;
}

/** The explanation of the guest picks. */
export function InfoTooltip({
  headerColor = "role.panel",
  bodyColor = "role.card",
}: InfoTooltipProps) {
  const { menuListModel } = useMenuList();
  return (
    <Box
      bg={bodyColor}
      overflow="hidden"
      radiusValue={8}
      shadow={3}
      variant="borderRadiusValue"
      width="314px"
    >
      <Box bg={headerColor} px={4} py={3}>
        <Text accessibilityRole="header" fontSize={16} textAlign="center" variant="title">
          {t("label.smart_rec_popup_heading", "Picked for you")}
        </Text>
      </Box>
      <Box alignItems="center" px={5} py={4} space={4}>
        <Text textAlign="center">{t("text.smart_rec_popup_body", "")}</Text>
        <TrackComp dataLinkInfo="info tool tip | confirm">
          <Button
            onPress={() => menuListModel.setIsRecommendationAlreadyViewed(true)}
            px={6}
            variant="infoToolTipBtn"
          >
            {t("button.smart_rec_popup_cta", "Got it")}
          </Button>
        </TrackComp>
      </Box>
    </Box>
  );
}
