import { observer } from "mobx-react-lite";
import { t } from "vornix/foundation/texts";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { PlatformImage } from "vornix/widgets/media/platform-image";
import { usePageModel } from "../../page/use-page-model";

export const GuestParking = observer(function GuestParking() {
  const { guestParkingInfo: text, guestParkingInfoIcon: icon } =
    usePageModel().selectedRestaurantInLocation ?? {};
  if (!text && !icon) return null;
  return (
    <HStack alignItems="center" pb={6} px={4} space={4}>
      {icon ? (
        <PlatformImage
          alt={text ? "" : t("text.restdetails.parking.icon", "Guest parking")}
          imageUri={icon}
          resizeMode="contain"
          style={{ height: 42, width: 42 }}
        />
      ) : null}
      {text ? (
        <Text flex={1} variant="restaurantDetails_Amenities_Title">
          {text}
        </Text>
      ) : null}
    </HStack>
  );
});
