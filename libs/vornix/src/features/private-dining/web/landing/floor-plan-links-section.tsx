import { observer } from "mobx-react-lite";
import type { IconName } from "vornix/assets/icon-names";
import { useStore } from "vornix/core/use-store";
import { Logger } from "vornix/foundation/logger";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Pressable, type PressableProps } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { LinkComp } from "vornix/widgets/tracking/link-comp";
import { usePrivateDining } from "../use-private-dining";

/** Buttons to share the page and to download the floor plan, and a link to the gallery. */
export const FloorPlanLinksSection = observer(function FloorPlanLinksSection() {
  const { floorPlanDownloadLink: plan } = usePrivateDining().privateDiningModel;
  const brand = useStore().common.appAttributes?.concept?.conceptCodeDesc ?? "";
  return (
    <Box px={5} py={8}>
      <HStack variant="pd_landing_floorPlanLinksSection">
        {"share" in navigator ? (
          <>
            <IconButton
              iconName="share-two"
              lines={["Share", "Page"]}
              linkInfo="share-page-cta"
              onPress={() => void share(brand)}
            />
            <Box alignSelf="center" bg="#86714D" height="45%" width="1px" />
          </>
        ) : null}
        <IconButton
          href={plan || undefined}
          hrefAttrs={{ target: "_blank" }}
          iconName="pd-download"
          isDisabled={!plan}
          lines={["Download", "Floor Plan"]}
          linkInfo="download-floor-plan-cta"
        />
      </HStack>
      <Box variant="pd_landing_floorPlan_showGalleryLink">
        <LinkComp
          className="trackContent text-center"
          dataLinkInfo="view-gallery-cta"
          href="/private-dining/gallery"
        >
          <Text underline variant="pd_landing_floorPlan_viewGalleryLink">
            View Gallery
          </Text>
        </LinkComp>
      </Box>
    </Box>
  );
});

async function share(brand: string) {
  const text = `Check out our Private Dining options and enjoy your day at ${brand}!`;
  try {
    await navigator.share({
      text: t("text.privateDining_landing.share.title", text, [brand]),
      title: brand,
      url: `${location.origin}/private-dining/floor-plans`,
    });
  } catch (failure) {
    Logger.log(`error in share: ${failure}`);
  }
}

interface IconButtonProps extends PressableProps {
  iconName: IconName;
  lines: [string, string];
  linkInfo: string;
}

const IconButton = ({ iconName, lines, linkInfo, ...press }: IconButtonProps) => (
  <Pressable
    {...press}
    accessibilityLabel={lines.join(" ")}
    alignItems="center"
    dataSet={{ linkInfo }}
    gap={2}
    minW="72px"
  >
    <BrandIcon alt="" height={24} iconName={iconName} width={24} />
    <Text textAlign="center" variant="pd_landing_floorPlanLink_text">
      {lines.join("\n")}
    </Text>
  </Pressable>
);
