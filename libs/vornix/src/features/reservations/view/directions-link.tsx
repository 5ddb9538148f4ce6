import { observer } from "mobx-react-lite";
import type { RestaurantRecord } from "vornix/api/types/restaurant-types";
import { useStore } from "vornix/core/use-store";
import { directionsProps } from "vornix/features/waitlist/view/directions";
import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import type { VariantName } from "vornix/ui/style/style-types";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { extraTouchArea } from "vornix/widgets/layout/touch-area";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

interface DirectionsLinkProps {
  restaurant?: RestaurantRecord | null;
  variant: VariantName;
}

export const DirectionsLink = observer(function DirectionsLink({
  restaurant,
  variant,
}: DirectionsLinkProps) {
  const { common, platformUtil } = useStore();
  const brand = common.appAttributes?.concept?.conceptCodeDesc ?? "";
  const name = useIsPhoneApp() ? brand : (restaurant?.restaurantName ?? "");
  return (
    <Pressable
      _pressed={{ opacity: 0.6 }}
      alignItems="center"
      direction="row"
      gap={1}
      {...directionsProps(platformUtil, name, restaurant?.contactDetail?.address)}
      {...extraTouchArea(14)}
    >
      <BrandIcon alt="" height={14} iconName="oc-map-locator" width={14} />
      <Text variant={variant}>{t("reservation_text_directions", "DIRECTIONS")}</Text>
    </Pressable>
  );
});
