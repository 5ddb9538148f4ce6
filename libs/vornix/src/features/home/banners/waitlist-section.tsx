import { observer } from "mobx-react-lite";
import type { Root } from "vornix/core/root";
import { useStore } from "vornix/core/use-store";
import { inBackground } from "vornix/foundation/guards/in-background";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Text } from "vornix/ui/elements/text";
import { useRefreshWhenSeen } from "vornix/widgets/hooks/use-refresh-when-seen";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { BannerCard } from "./banner-card";
import { BannerFooter } from "./banner-footer";

/**
 * Returns the promotion for guests with a long wait. The restaurant's own text replaces the
 * brand's.
 */
function promotionOf({ common, joinWaitlist }: Root): string | undefined {
  const { webAheadConfig } = common.appAttributes ?? {};
  const model = joinWaitlist?.joinWaitlistModel;
  const own = model?.restaurantDetail?.promoInfo;
  const kept = model?.wineWhileYouWaitInfo;
  const isOffered = own?.enableWebaheadPromo ?? kept?.enableWebaheadPromo;
  const threshold = own?.webAheadPromoThreshold ?? kept?.webAheadPromoThreshold;
  if (!webAheadConfig?.enableWebaheadPromo || !isOffered || threshold == null) return;
  if (!(Number(model?.estimatedWaitTime.highQuote) >= Number(threshold))) return;
  return (
    (own?.webaheadPromoHomeMessage ?? kept?.webaheadPromoHomeMessage) ||
    webAheadConfig.webaheadPromoHomeMessage
  );
}

export const WaitlistSection = observer(function WaitlistSection() {
  const root = useStore();
  const { joinWaitlist, platformUtil } = root;
  const model = joinWaitlist?.joinWaitlistModel;
  useRefreshWhenSeen(() => {
    if (joinWaitlist) inBackground(joinWaitlist.entryReload.startInBackground());
  });
  const open = () =>
    platformUtil.navigateToRoute(model?.waitListId ? "/WaitlistDetails" : "/JoinWaitlist");
  return (
    <Box alignItems="center" width="100%">
      <TrackComp dataLinkInfo="Homescreen|view waitlist details">
        <BannerCard
          colors={["wailistHomeScreenBannerGradientOne", "waitlistHomeScreenBannerGradientTwo"]}
          icon="waitlist-users"
          onPress={open}
        >
          <Text
            color="waitlistHomeScreenBannerText"
            flex={1}
            fontSize={18}
            fontWeight={300}
            textTransform="uppercase"
          >
            {t("label.homescreen.waitlist.details", "View waitlist details")}
          </Text>
        </BannerCard>
      </TrackComp>
      <BannerFooter>
        {promotionOf(root) ||
          t(
            "text.homescreen.waitlist.webahead.message",
            "Please check in with the host when you arrive",
          )}
      </BannerFooter>
    </Box>
  );
});
