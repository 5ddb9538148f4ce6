import { observer } from "mobx-react-lite";
import { t } from "vornix/foundation/texts";
import { Divider } from "vornix/ui/elements/divider";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { usePageModel } from "../use-page-model";

/** Today's opening hours, or a text that the restaurant is closed today. */
export const CurrentStatus = observer(function CurrentStatus() {
  const model = usePageModel();
  const isNarrow = useIsNarrow();
  const today = model.selectedRestaurantInLocation?.restaurantHours?.[0];
  const status = today?.isRestaurantClosed
    ? t("text.restdetails.currentstatus.closedrestaurant", "Restaurant is closed today")
    : model.restaurantStatusMessage;
  if (model.restOpensinFuture || !status) return null;
  const icon = today?.isRestaurantClosed ? "exclamation-outline" : "restaurant-open-time-clock";
  return (
    <>
      <HStack alignItems="center" justifyContent="center" pb={4} px={4} space={2}>
        <BrandIcon height={24} iconName={icon} width={24} />
        <Text
          flexShrink={1}
          fontWeight={400}
          variant="restaurantDetails_RestWaitlist_CurrentStatusText"
        >
          {status}
        </Text>
      </HStack>
      {isNarrow && (
        <Divider bg="restaurantDetailsCurrentStatusAndWaitlistDividerColor" mx={4} width="auto" />
      )}
    </>
  );
});
