import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { Text } from "vornix/ui/elements/text";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { HowItWorksLink } from "../details/how-it-works-link";
import { PictureBanner } from "../details/picture-banner";
import { useVisit } from "./use-visit";

/** The offer to order ahead at the visit's restaurant. */
export function WCACOrderAhead() {
  const visit = useVisit();
  return (
    <Box>
      <PictureBanner
        control={Button}
        fileName="wcac-order-ahead-bg-img"
        label={t("button.rc.pre_order_dine_in", "PRE-ORDER DINE-IN")}
        onPress={() => visit.onPreorderDineInButtonPress()}
        text={
          <Text textAlign="center" variant="remoteCheckinBodyOrderAheadText">
            {t("text.rc.pre_order_dine_in_title", "ORDER AHEAD AND SAVE TIME!")}
          </Text>
        }
        trackedAs="Order ahead | Remote checkin"
        variant="preorderDineIn"
        width={{ base: "80%", md: "295px" }}
      />
      <TrackComp dataLinkInfo="How it Works | Remote checkin">
        <HowItWorksLink
          onPress={() => {
            visit.waitListVisibilityModel.showHelpModal = true;
          }}
        />
      </TrackComp>
    </Box>
  );
}
