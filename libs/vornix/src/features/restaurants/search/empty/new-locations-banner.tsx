import { observer } from "mobx-react-lite";
import ApiServices from "vornix/api/api-services";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/menu/use-menu-list";
import { isSwitchedOn } from "vornix/foundation/switches";
import { hasText, t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { webToMobileSite } from "vornix/widgets/layout/web-addresses";
import { TrackComp } from "vornix/widgets/tracking/track-comp";

const linkKey = "restsearch.nwLocationsLink";

/** Leads to the restaurants that have opened lately, where the brand's texts name a page of them. */
export const NewLocationsBanner = observer(function NewLocationsBanner() {
  const { platformUtil } = useStore();
  const isPhoneApp = useIsPhoneApp();
  const { isFromLocationSearchPage } = useMenuList().orderSettingsModel;
  if (!isPhoneApp && !isFromLocationSearchPage) return null;
  if (!isSwitchedOn(t("restsearch.showNewLocations", "")) || !hasText(linkKey)) return null;

  function open() {
    const path = t(linkKey);
    const site = ApiServices.Config.getDefaultAPIPrefix() ?? "";
    if (isPhoneApp) platformUtil.redirectToURL(webToMobileSite(site) + path);
    else platformUtil.goToURL(path);
  }
  return (
    <HStack alignItems="center" bg="newLocationsBannerBg" flexWrap="wrap" justifyContent="center">
      <TrackComp dataLinkInfo="click here cta">
        <Pressable justifyContent="center" minHeight="44px" onPress={open} px={1} role="link">
          <Text color="newLoctionsLinkText" fontSize={14} underline>
            {t("text.ls.nwLocationsLink_clickhere", "Click here")}
          </Text>
        </Pressable>
      </TrackComp>
      <Text color="newLoctionsLinkText" fontSize={14} fontWeight={300}>
        {t("text.ls.nwLocationsLinkText_toViewnwLoc", "to take a look at our new locations.")}
      </Text>
    </HStack>
  );
});
