/*
 * Lets a guest with a new account choose a preferred restaurant. The sign-up form in the store
 * holds the choice: without a restaurant's name the guest sees an invitation with a button, and
 * with one its name and address with a button to change it. Both buttons share one handler, which
 * asks for a dialog or, in the phone app, goes to another screen that hands back the restaurant.
 * Choosing only fills the form, and the page's submit action sends it.
 */
import { observer } from "mobx-react-lite";
import type { RestaurantRecord } from "vornix/api/types/restaurant-types";
import { useStore } from "vornix/core/use-store";
import { zipDeterminer } from "vornix/foundation/location";
import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { extraTouchArea } from "vornix/widgets/layout/touch-area";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { MutedText } from "../muted-text";

/** The guest's preferred restaurant, or a button to choose one. */
export const PreferredLocationSelection = observer(function PreferredLocationSelection() {
  // The name alone decides. `useNewAccount` applies the same test before it sends the restaurant's
  // number, so a restaurant that isn't shown here isn't sent either.
  const { restaurantName } = useStore().user.signUpModel.restaurantDetails;
  return restaurantName ? <SelectedLocationDetails /> : <SelectLocationOption />;
});

/**
 * Returns a handler for presses. The hooks inside run during render and the handler runs later, so
 * call this in a component's body and not from an event.
 */
function useChooseRestaurant() {
  const { signUpModel, userProfileModel } = useStore().user;
  const isPhoneApp = useIsPhoneApp();
  return () => {
    // Outside the phone app the handler only raises a flag in the store, and the guest stays on
    // this page.
    if (!isPhoneApp) {
      userProfileModel.isChangeLocationModalOpen = true;
      return;
    }
    // The callback ignores its first argument and stores the second. Once the form has the
    // restaurant's name, `PreferredLocationSelection` replaces the invitation with the details.
    signUpModel.navigateToPreferredLocationForMobileApp((_, restaurant: RestaurantRecord) => {
      signUpModel.setPreferredLocationDetails(restaurant);
      userProfileModel.isChangeLocationModalOpen = false;
    });
  };
}

/**
 * Shared by the invitation and the details, so the border stays the same when one replaces the
 * other.
 */
const frame = {
  borderColor: "themeSectionSeparator",
  borderWidth: 1,
  radiusValue: 12,
  variant: "borderRadiusValue",
} as const;

export const SelectLocationOption = () => (
  <VStack alignItems="center" p={5} space={4} {...frame}>
    <BrandIcon alt="" height={96} iconName="location-infographic-variant01" width={96} />
    <Text color="role.body" fontSize={16} fontWeight={300} lineHeight={6} textAlign="center">
      {t(
        "text.ca_confirmation.choose_preferred_location",
        "Choose your preferred location for a quick and easy interaction experience!",
      )}
    </Text>
    <SelectLocationButton />
  </VStack>
);

/**
 * Calling the hook among the props below keeps to React's rules, because it runs on each render
 * without a condition.
 */
export const SelectLocationButton = () => (
  <Pressable
    _pressed={{ opacity: 0.6 }}
    accessibilityRole="button"
    alignItems="center"
    alignSelf="stretch"
    borderColor="caConfirmationViewPrefLocCtaBorder"
    borderWidth={1}
    direction="row"
    justifyContent="center"
    minH="48px"
    onPress={useChooseRestaurant()}
    px={3}
    radiusValue={8}
    space={2}
    variant="borderRadiusValue"
  >
    <BrandIcon alt="" height={20} iconName="location-pin-outline" width={20} />
    <Text variant="createAccountSelectPrefLocationText">
      {t("text.createAccount.selectpreferredcta", "Select Preferred Location")}
    </Text>
  </Pressable>
);

const preferredLocation = "Preferred Location";
/**
 * Raises the first letter of each word and leaves the rest alone: "new york" becomes "New York",
 * and "FL" stays as it is. Each match may include the space before the letter, which upper-casing
 * doesn't change.
 */
const capitalized = (text: string) => text.replace(/(^|\s)\S/g, (start) => start.toUpperCase());

/**
 * Leaves out the large heading after a sign-up with a social account. The small label inside the
 * frame still says what the address is.
 */
export const SelectedLocationDetails = observer(function SelectedLocationDetails() {
  const { signUpModel, userProfileModel } = useStore().user;
  const chooseRestaurant = useChooseRestaurant();
  const { restaurantDetails: restaurant } = signUpModel;
  const { restaurantAddressLineOne, restaurantAddressLineTwo, restaurantCity } = restaurant;
  const { restaurantZipCode: zipCode, restaurantCountry: country } = restaurant;
  // The state follows the city on a second line, as in "Orlando, Florida" and the ZIP code. The
  // first line joins the two address lines and drops an empty one, so no stray space is left.
  const state = capitalized(restaurant.restaurantState);
  return (
    <VStack>
      {!userProfileModel.isSocialFlow && (
        <Text accessibilityRole="header" variant="ca_confirmationView_prefLocdetails_heading">
          {preferredLocation}
        </Text>
      )}
      <HStack p={4} space={3} {...frame}>
        <BrandIcon alt="" height={24} iconName="mobile-location-variant01" width={24} />
        <VStack flex={1}>
          <MutedText data={preferredLocation} />
          <Text variant="ca_confirmationView_prefLocationName">{restaurant.restaurantName}</Text>
          <Text color="role.body" fontSize={14} fontWeight={300} lineHeight={5}>
            {[restaurantAddressLineOne, restaurantAddressLineTwo].filter(Boolean).join(" ")}
            {`\n${restaurantCity}, ${state} ${zipDeterminer({ zipCode, country })}`}
          </Text>
        </VStack>
        <Pressable
          accessibilityLabel={t(
            "accessibility.button.create_account_change_preferred_location_button",
            "Change Preferred Location",
          )}
          accessibilityRole="button"
          alignSelf="flex-start"
          onPress={chooseRestaurant}
          {...extraTouchArea(12)}
        >
          <Text color="caPrefLocationChangeCTA" fontSize={14} textTransform="capitalize">
            {"Change"}
          </Text>
        </Pressable>
      </HStack>
    </VStack>
  );
});
