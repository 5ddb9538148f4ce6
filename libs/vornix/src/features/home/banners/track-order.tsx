import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { Box } from "vornix/ui/elements/box";
import { Text } from "vornix/ui/elements/text";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { BannerCard } from "./banner-card";

/** The banner that opens the tracking page of a delivery. */
export const TrackOrder = observer(function TrackOrder() {
  const { menuList, platformUtil } = useStore();
  const link = menuList?.orderHistoryModel.recentOrder?.extDeliveryTrackingUrl;
  return (
    <TrackComp dataLinkInfo="Homescreen|track order">
      <BannerCard
        colors={["wailistHomeScreenBannerGradientOne", "waitlistHomeScreenBannerGradientTwo"]}
        icon="delivery-truck"
        onPress={() => link && void platformUtil.openLink(link)}
      >
        <Box flex={1}>
          <Text color="waitlistHomeScreenBannerText" fontSize={18}>
            Your food is on the way
          </Text>
          <Text color="waitlistHomeScreenBannerText" fontSize={14} fontWeight={300}>
            Track Order
          </Text>
        </Box>
      </BannerCard>
    </TrackComp>
  );
});
