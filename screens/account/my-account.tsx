import { useEffect } from "react";
import { BackHandler, Platform } from "react-native";
import { useStore } from "vornix/core/use-store";
import { MobileScreen } from "vornix/features/account/menu/mobile-screen";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { useLatest } from "vornix/ui/elements/use-latest";
import { useIsFocusedHook } from "vornix/widgets/hooks/use-is-focused-hook";
import { openRoute } from "../../navigation/open-route";
import { leaveAccount, type MorePlace } from "../frame/headers/leave-account";

export function MyAccount(place: MorePlace) {
  const { navigation } = place;
  const { menuList, user } = useStore();
  useBackButton(() => leaveAccount(place));

  function choosePreferredLocation() {
    const { currentRestaurant } = menuList?.orderSettingsModel ?? {};
    const at = currentRestaurant?.contactDetail?.address?.coordinates;
    openRoute(navigation, "PreferredLocation", {
      isUpdatingPreferredLocation: true,
      locationScreenHeaderTitle: "Select Preferred Location",
      initialRestaurantCoord: at ? { lat: at.latitude, long: at.longitude } : null,
      isPreferredLocationScreen: true,
    });
  }
  return (
    <ScrollView bg="myAccountScreenBackroundColor" flex={1} showsVerticalScrollIndicator={false}>
      <MobileScreen
        onDeleteAccountAction={() => openRoute(navigation, "DeleteAccount")}
        onOpenPreferredLocationAction={choosePreferredLocation}
        onOrderHistoryAction={() => openRoute(navigation, "OrderHistory")}
        onPaymentOptionsAction={() => openRoute(navigation, "PaymentOptions")}
        onUserInfoCardAction={() => openRoute(navigation, "EditProfileInfo")}
        onUserLogoutAction={() => void user.logout()}
      />
    </ScrollView>
  );
}

/** Makes Android's back button do the same as the header's back arrow. */
function useBackButton(leave: () => void) {
  const isFocused = useIsFocusedHook();
  const latest = useLatest(leave);
  useEffect(() => {
    if (!isFocused || Platform.OS !== "android") return;
    const button = BackHandler.addEventListener("hardwareBackPress", () => {
      latest.current();
      return true;
    });
    return () => button.remove();
  }, [isFocused, latest]);
}
