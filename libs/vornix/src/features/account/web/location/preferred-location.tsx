import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { useStore } from "vornix/core/use-store";
import { PhoneLink } from "vornix/features/orders/confirmation/view/phone-link";
import { phoneOfType } from "vornix/features/restaurants/phone-of-type";
import { addressLines } from "vornix/features/restaurants/search/card/restaurant-address";
import { inBackground } from "vornix/foundation/guards/in-background";
import { constructRestaurantDetailsUrl } from "vornix/foundation/location";
import { formatPhoneNumber } from "vornix/foundation/phone";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { Center } from "vornix/ui/elements/center";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { extraTouchArea } from "vornix/widgets/layout/touch-area";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { LinkComp } from "vornix/widgets/tracking/link-comp";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { cardShadow } from "../../card-shadow";
import { usePreferredRestaurant } from "../../menu/use-account-summary";
import { AccountPicker } from "../account-picker";

const title = () => t("text.myaccount.preferredlocation.title", "Preferred Location");

/** The guest's preferred restaurant, with a button to change it. */
export const PreferredLocation = observer(function PreferredLocation() {
  const { user } = useStore();
  useEffect(() => inBackground(user.obtainUserGeoCoordinates()), [user]);
  const hasRestaurant = Boolean(usePreferredRestaurant()?.restaurantName);
  const change = () => {
    user.userProfileModel.isChangeLocationModalOpen = true;
  };
  return (
    <Box flex={1} p={4} space={4}>
      <Text aria-level={2} role="heading" variant="myAccount_preferred_loc_title">
        {title()}
      </Text>
      {hasRestaurant ? <Restaurant onChange={change} /> : <NoRestaurant onSelect={change} />}
      <AccountPicker />
    </Box>
  );
});

const Restaurant = observer(function Restaurant({ onChange }: { onChange: () => void }) {
  const restaurant = usePreferredRestaurant();
  if (!restaurant) return null;
  const { restaurantName: name, restaurantNumber: id, contactDetail } = restaurant;
  const { stateName: state, city } = contactDetail.address;
  const phone = phoneOfType(contactDetail.phoneDetail, "Primary")?.phoneNumber;
  return (
    <HStack alignItems="flex-start" bg="role.card" p={5} rounded={8} space={3} style={cardShadow}>
      <BrandIcon alt="" height={22} iconName="location-pin-outline-variant" width={18} />
      <Box flex={1} space={1}>
        <Text variant="myAccount_preferred_loc_card_title">{title()}</Text>
        <LinkComp href={constructRestaurantDetailsUrl({ state, city, name, id })}>
          <Text variant="myAccountLocationCardHeader">{name}</Text>
        </LinkComp>
        <Text variant="myAccountLocationCardAddress">{addressLines(restaurant).join("\n")}</Text>
        <PhoneLink
          phoneNumber={formatPhoneNumber(phone)}
          variant="myAccountLocationCardPhoneNumber"
        />
      </Box>
      <Pressable
        accessibilityLabel={`${t("my_account_cta_change", "Change")} ${title()}`}
        onPress={onChange}
        {...extraTouchArea(12)}
      >
        <Text variant="myAccountChangeLocationChangeText">
          {t("my_account_cta_change", "Change")}
        </Text>
      </Pressable>
    </HStack>
  );
});

const NoRestaurant = ({ onSelect }: { onSelect: () => void }) => (
  <Center py={10}>
    <BrandIcon alt="" height={50} iconName="no-location-selected" width={50} />
    <Text mt={4} variant="noPrefLocationScreen_description">
      {"No Location Selected"}
    </Text>
    <TrackComp dataLinkInfo="select preferred location cta">
      <Button onPress={onSelect} variant="noPrefLocationScreen_selectCTA_Button">
        <Text variant="noPrefLocationScreen_btn_text">{"Select Preferred Location"}</Text>
      </Button>
    </TrackComp>
  </Center>
);
