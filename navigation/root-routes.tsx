import type { NativeStackNavigationOptions } from "@react-navigation/native-stack";
import { t } from "vornix/foundation/texts";
import { JoinWaitlistHeader } from "vornix/widgets/headers/join-waitlist-header";
import { LocationsTopTabScreenHeader } from "vornix/widgets/headers/locations-top-tab-screen-header";
import { CommonHeader, type CommonHeaderProps } from "../screens/frame/headers/common-header";
import { GiftWineHeader } from "../screens/frame/headers/gift-wine-header";
import { MenuDetailsHeader } from "../screens/frame/headers/menu-details-header";
import { MoreHeader } from "../screens/frame/headers/more-header";
import { NoBackHeader } from "../screens/frame/headers/no-back-header";
import { OrderConfirmationHeader } from "../screens/frame/headers/order-confirmation-header";
import { OrderHistoryHeader } from "../screens/frame/headers/order-history-header";
import { ReservationStackHeader } from "../screens/frame/headers/reservation-stack-header";
import { SecureCheckoutHeader } from "../screens/frame/headers/secure-checkout-header";
import { HamburgerRightIcon } from "../screens/frame/headers/wine-menu-button";
import { withHeader } from "./header-options";
import type { screens } from "./screens";

type Options = NativeStackNavigationOptions;

/** Opens with the platform's usual animation. The root stack adds no header. */
const card: Options = {};
/** Slides up over the screen beneath it. */
const modal: Options = {
  presentation: "modal",
  animation: "slide_from_bottom",
  gestureEnabled: true,
};
/** Lets the screen beneath it show through. */
const overlay: Options = { presentation: "transparentModal", animation: "fade" };

const common = (title: string, rest?: Partial<CommonHeaderProps>) =>
  withHeader(({ navigation }) => <CommonHeader navigation={navigation} title={title} {...rest} />);
const more = (heading: string, hasWineMenu = false) =>
  withHeader(({ navigation }) => (
    <MoreHeader
      heading={heading}
      navigation={navigation}
      rightIconOverride={hasWineMenu && <HamburgerRightIcon navigation={navigation} />}
    />
  ));
const reservation = (title: string, fromConfirmation = false) =>
  withHeader(({ navigation }) => (
    <ReservationStackHeader
      fromConfirmation={fromConfirmation}
      navigation={navigation}
      title={title}
    />
  ));

type Routes = Partial<Record<keyof typeof screens, Options>>;

/** Screens that the root stack has for every brand. */
export const rootRoutes: Routes = {
  AuthStack: modal,
  "App.Biometric": overlay,
  CheckoutStack: withHeader(SecureCheckoutHeader),
  RestaurantDetails: modal,
  WaitlistDetails: modal,
  OrderConfirmation: withHeader(OrderConfirmationHeader),
  AddCard: modal,
  CurbsidePickup: modal,
  OrderHistoryDetails: { ...modal, ...withHeader(OrderHistoryHeader) },
  EditEmail: modal,
  ShowGiftCard: overlay,
  ShowCreditCard: modal,
  EnterCVV: overlay,
  Cart: card,
  ChangePassword: modal,
  ChangeFirstName: modal,
  ChangeLastName: modal,
  ChangeMobileNumber: modal,
  ChangeBirthday: modal,
  Faqs: modal,
  PrivacyNotice: modal,
  LegalNotice: modal,
  AppUpdateAvailable: card,
  HomescreenPromotion: overlay,
  ActiveCallScreen: overlay,
  CategorySeeAll: card,
  MobilePay: card,
  HowMobilePayWorks: modal,
  MenuDetails: withHeader(MenuDetailsHeader),
  QRScanner: more("Scan QR Code"),
  JoinWaitlist: withHeader(({ navigation }) => (
    <JoinWaitlistHeader
      heading={t("text.joinwaitlist.header.title", "Join Waitlist")}
      navigation={navigation}
    />
  )),
  EditWaitlist: modal,
  WaitlistVisibility: modal,
  LocationChangeOverlay: modal,
  PreferredLocation: { ...modal, gestureEnabled: false },
  ReserveTable: reservation("Reserve a Table"),
  ReservationConfirmation: reservation("Reservation Confirmation", true),
  MyReservations: common("My Reservations", { takeToHomeScreen: true }),
  OrderTracking: common("Order Tracking", { rightIcon: "home-inactive" }),
  DeliveryAddress: common("Delivery Address"),
  RestaurantDateTime: common("Delivery Details"),
  CurbsideCheckin: more("Curbside Checkin"),
  DineInPreOrderCheckout: common("Checkout"),
  DineInPreOrderConfirmation: common("Confirmation", { takeToHomeScreen: true }),
  CreateAccountConfirmation: card,
  TogoDelivery: common("Add Delivery Address"),
  DeliveryRestaurantAndTime: common("Add Delivery Address"),
};

/** For brands that don't have the reservations among their tabs. */
export const reservationRoutes: Routes = {
  ReservationsWithTopTabs: reservation("Reservations"),
};

export const wineRoutes: Routes = {
  Keyholders: more("KEYHOLDERS", true),
  AddKeyholder: more("ADD NEW KEYHOLDER", true),
  EditKeyholder: more("EDIT KEYHOLDER"),
  WineListStack: card,
  LocationsTopTabScreen: withHeader(LocationsTopTabScreenHeader),
  WineLockerStack: card,
  GiftWine: withHeader(GiftWineHeader),
  WineGiftConfirmation: withHeader(({ navigation }) => (
    <NoBackHeader navigation={navigation} title="Confirmation" />
  )),
  MoreStack: modal,
  WineDetailsModal: { animation: "slide_from_bottom" },
};
