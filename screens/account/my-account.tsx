import { useStore } from "vornix/core/use-store";
import { MobileScreen } from "vornix/features/account/menu/mobile-screen";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { openRoute } from "../../navigation/open-route";
import { leaveAccount, type MorePlace } from "../frame/headers/leave-account";
import { useBackButton } from "../frame/use-back-button";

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
