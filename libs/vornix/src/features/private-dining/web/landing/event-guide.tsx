import { observer } from "mobx-react-lite";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandBackdrop } from "vornix/widgets/brand/brand-backdrop";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { usePrivateDining } from "../use-private-dining";

/** The link to the restaurant's event guide. */
export const EventGuide = observer(function EventGuide() {
  const { eventGuideLink, showPdBackground } = usePrivateDining().privateDiningModel;
  if (!eventGuideLink) return null;
  return (
    <Box bg="pd_landing_eventGuideWrapperBgColor">
      {showPdBackground ? <BrandBackdrop fileName="pd-bg-image" /> : null}
      <Box variant="pd_landing_eventGuideContainer">
        <Pressable
          dataSet={{ linkInfo: "event-guide-cta" }}
          href={eventGuideLink}
          hrefAttrs={{ target: "_blank" }}
          variant="pd_landing_eventGuideCTA"
        >
          <HStack variant="pd_landing_eventGuideCTA_body">
            <BrandIcon alt="" height={24} iconName="pd-event-guide" width={24} />
            <Text variant="pd_landing_eventGuideCTA_text">
              {t("text.privateDining_landing.eventGuideCTA.title", "Download Event Guide")}
            </Text>
          </HStack>
        </Pressable>
      </Box>
    </Box>
  );
});
