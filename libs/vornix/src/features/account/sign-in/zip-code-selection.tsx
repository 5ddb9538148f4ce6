import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { zipDeterminer } from "vornix/foundation/location";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { FormControl, FormControlErrorMessage } from "vornix/ui/form/form-control";
import { InputWithTopLabel } from "vornix/widgets/inputs/input-with-top-label";
import { scaling } from "vornix/widgets/layout/scaling";
import { extraTouchArea } from "vornix/widgets/layout/touch-area";
import { Map as RestaurantMap } from "vornix/widgets/media/map";
import { useMapSettings } from "vornix/widgets/media/use-map-settings";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { CardLayout } from "vornix/widgets/small/card-layout";
import { MutedText } from "../muted-text";
import { FieldPlace } from "./new-account-fields";
import { usePreferredRestaurant } from "./use-preferred-restaurant";

/** The field for a new guest's preferred restaurant. It shows the restaurant's zip code. */
export const ZipCodeSelection = observer(function ZipCodeSelection(props: {
  isSubmitted: boolean;
}) {
  const { restaurantDetails, errors } = useStore().user.signUpModel;
  const chooseRestaurant = usePreferredRestaurant();
  const { restaurantZipCode: zipCode, restaurantCountry: country } = restaurantDetails;
  const error = props.isSubmitted && errors.restaurantZipCode;
  return (
    <FieldPlace name="restaurantZipCode">
      <VStack space={4}>
        <FormControl isInvalid={Boolean(error)}>
          <InputWithTopLabel
            borderColor="createAccountZipCodeBorderColor"
            inputFieldBGColor="createAccountZipCodeBg"
            inputPlaceholder="Zip Code"
            isReadOnly
            isRequired
            label="Zip Code"
            labelColor="createAccountZipCodeLabelColor"
            onPressIn={chooseRestaurant}
            textValue={zipCode ? zipDeterminer({ zipCode, country }) : undefined}
          />
          <FormControlErrorMessage>{error || ""}</FormControlErrorMessage>
        </FormControl>
        {zipCode !== "" && <RestaurantCard onChange={chooseRestaurant} />}
      </VStack>
    </FieldPlace>
  );
});

const RestaurantCard = observer(function RestaurantCard({ onChange }: { onChange: () => void }) {
  const { restaurantDetails, restaurantLatitude, restaurantLongitude } =
    useStore().user.signUpModel;
  const map = useMapSettings();
  const { restaurantZipCode: zipCode, restaurantCountry: country } = restaurantDetails;
  const street = [
    restaurantDetails.restaurantAddressLineOne,
    restaurantDetails.restaurantAddressLineTwo,
  ];
  const town = `${restaurantDetails.restaurantCity}, ${restaurantDetails.restaurantState}`;
  const height = scaling.vs(110);
  return (
    <CardLayout mx={0} overflow="hidden">
      <Box height={`${height}px`}>
        <RestaurantMap
          {...map}
          fromMobile
          height={height}
          latitude={restaurantLatitude ?? undefined}
          longitude={restaurantLongitude ?? undefined}
          zoom={13}
        />
      </Box>
      <HStack p={4} space={3}>
        <BrandIcon alt="" height={24} iconName="mobile-location" width={24} />
        <VStack flex={1}>
          <MutedText data="Preferred Location" />
          <Text variant="ca_confirmationView_prefLocationName">
            {restaurantDetails.restaurantName}
          </Text>
          <Text color="role.body" fontSize={14} fontWeight={300} lineHeight={5}>
            {street.filter(Boolean).join(" ")}
            {`\n${town} ${zipDeterminer({ zipCode, country })}`}
          </Text>
        </VStack>
        <Pressable
          accessibilityLabel={t(
            "accessibility.button.create_account_change_preferred_location_button",
            "Change Preferred Location",
          )}
          accessibilityRole="button"
          alignSelf="flex-start"
          onPress={onChange}
          {...extraTouchArea(12)}
        >
          <Text color="caPrefLocationChangeCTA" fontSize={14}>
            CHANGE
          </Text>
        </Pressable>
      </HStack>
    </CardLayout>
  );
});
