import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { openCurbsideOrder } from "vornix/features/restaurants/page/open-curbside-order";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Text } from "vornix/ui/elements/text";
import { CurbsideBannerStand } from "vornix/widgets/small/curbside-banner-stand";
import { BannerCard } from "./banner-card";
import { BannerFooter } from "./banner-footer";

export const CurbsideHomeBanner = observer(function CurbsideHomeBanner() {
  const root = useStore();
  const order = root.curbside?.curbsideModel;
  const spot = order?.parkingSpotValue;
  return (
    <Box alignItems="center" width="100%">
      <BannerCard
        colors={["curbsideHomeScreenBannerGradientOne", "curbsideHomeScreenBannerGradientTwo"]}
        minHeight="96px"
        onPress={() => openCurbsideOrder(root)}
        py={spot ? 0 : 4}
        radiusValue={16}
        width="95%"
      >
        <Box flex={1} space={1}>
          <Text color="waitlistHomeScreenBannerText" fontSize={18}>
            {order?.isCheckInAvailable
              ? t("text.curbside_check_in_homescreen", "Check-In for To Go order")
              : "Your Current Order Details"}
          </Text>
          <Text color="waitlistHomeScreenBannerText" fontSize={14} fontWeight={300}>
            View details
          </Text>
        </Box>
        {spot ? (
          <CurbsideBannerStand
            height="104px"
            imageName="curbside-waiting-stand"
            tagTextSize={9}
            toLeftTag={root.styleCode}
            toRightTag="GO"
            toTagSize={7}
            waitingNumber={String(spot)}
            waitingTextSize={21}
            width="65px"
          />
        ) : null}
      </BannerCard>
      {order?.orderStatus === "CHECKED_IN" && (
        <BannerFooter>You're checked in. Your order will be out shortly</BannerFooter>
      )}
    </Box>
  );
});
