import { MyAccountSkeleton } from "vornix/features/account/menu/my-account-skeleton";
import {
  CreateAccountSkeleton,
  ForgotPasswordSkeleton,
} from "vornix/features/account/sign-in/sign-in-skeletons";
import { OrderDetailsSkeleton } from "vornix/features/checkout/view/page/checkout-skeleton";
import { OrderConfirmationMobileSkeleton } from "vornix/features/orders/confirmation/view/order-confirmation-mobile-skeleton";
import { OrderTrackingSkeleton } from "vornix/features/orders/tracking/view/order-tracking-skeleton";
import { ResataurantDetailsSkeleton } from "vornix/features/restaurants/page/frame/resataurant-details-skeleton";
import { WaitlistDetailsSkeleton } from "vornix/features/waitlist/view/details/waitlist-details-skeleton";
import { EditWaitlistSkeleton } from "vornix/features/waitlist/view/edit/edit-waitlist-skeleton";
import { JoinWaitlistSkeleton } from "vornix/features/waitlist/view/join/join-waitlist-skeleton";
import { WineDetailsSkeleton } from "vornix/features/wine/details/view/wine-details-skeleton";
import {
  AddKeyHolderSkeleton,
  KeyHoldersLandingSkeleton,
} from "vornix/features/wine/keyholders/view/keyholder-skeletons";
import { CartSkeleton } from "vornix/widgets/skeletons/cart-skeleton";
import { CurbsideCheckinSkeleton } from "vornix/widgets/skeletons/curbside-checkin-skeleton";
import { PreferredLocationSkeleton } from "vornix/widgets/skeletons/preferred-location-skeleton";
import { HomeGround } from "../screens/frame/skeletons/home-screen-skeleton";
import { MenuStackSkeleton } from "../screens/frame/skeletons/menu-stack-skeleton";
import { MoreStackSkeleton } from "../screens/frame/skeletons/more-stack-skeleton";
import { loadLater } from "./load-later";

const loadMoreStack = async () => (await import("./more-stack")).MoreStack;
const loadDeliveryAddress = async () =>
  (await import("vornix/features/delivery/view/address/delivery-address")).DeliveryAddress;
const loadDeliveryDetails = async () =>
  (await import("vornix/features/delivery/view/details/delivery-resturant-and-time"))
    .DeliveryResturantAndTime;
const loadSelectLocation = () => import("../screens/restaurants/select-location-stack");
const loadChangeName = () => import("vornix/features/account/edit/change-name");
const loadSignIn = () => import("../screens/account/sign-in-screens");
const loadNotices = () => import("../screens/account/brand-notices");
const loadLockerScreens = () => import("../screens/wine/locker-screens");
const loadBiometrics = () => import("../screens/frame/biometrics/biometric-screens");

/**
 * What the navigators draw, by the names of their routes. Nothing of a screen may load before the
 * guest opens it, so each comes by an import of its own.
 */
export const screens = {
  // The tabs can be used before the first of them is drawn.
  Home: loadLater(async () => (await import("../screens/home/home")).Home, {
    Skeleton: HomeGround,
  }),
  HomescreenPromotion: loadLater(
    async () => (await import("../screens/home/homescreen-promotion")).HomescreenPromotion,
  ),
  More: loadLater(loadMoreStack, { Skeleton: MoreStackSkeleton }),
  MoreStack: loadLater(loadMoreStack),
  Profile: loadLater(async () => (await import("../screens/frame/more-menu/more-menu")).MoreMenu),
  AuthStack: loadLater(async () => (await import("./auth-stack")).AuthStack),
  MenuStack: loadLater(async () => (await import("../screens/menu/menu-stack")).MenuStack, {
    Skeleton: MenuStackSkeleton,
  }),
  CategorySeeAll: loadLater(
    async () => (await import("../screens/menu/category-see-all")).CategorySeeAll,
  ),
  MenuDetails: loadLater(async () => (await import("../screens/menu/menu-details")).MenuDetails),
  QRScanner: loadLater(async () => (await import("../components/camera/qr-scanner")).QRScanner),
  Cart: loadLater(async () => (await import("../screens/cart/cart")).CartScreen, {
    Skeleton: CartSkeleton,
    startsAnew: true,
  }),
  OrderConfirmation: loadLater(
    async () => (await import("../screens/orders/order-confirmation")).OrderConfirmationScreen,
    { Skeleton: OrderConfirmationMobileSkeleton, startsAnew: true },
  ),
  CheckoutStack: loadLater(
    async () => (await import("../screens/checkout/checkout-top-tab-stack")).CheckoutTopTabStack,
    { Skeleton: OrderDetailsSkeleton },
  ),
  OrderTracking: loadLater(
    async () => (await import("../screens/orders/order-tracking")).OrderTrackingContainer,
    { Skeleton: OrderTrackingSkeleton, startsAnew: true },
  ),
  MobilePay: loadLater(async () => (await import("../screens/mobile-pay/mobile-pay")).MobilePay),
  HowMobilePayWorks: loadLater(
    async () => (await import("../screens/mobile-pay/how-mobile-pay-works")).HowMobilePayWorks,
  ),
  CurbsideCheckin: loadLater(
    async () => (await import("../screens/orders/curbside-checkin")).CurbsideCheckinScreen,
    { Skeleton: CurbsideCheckinSkeleton, startsAnew: true },
  ),
  DineInPreOrderCheckout: loadLater(
    async () =>
      (await import("vornix/features/orders/dine-in/view/checkout/dine-in-checkout"))
        .DineInCheckout,
  ),
  DineInPreOrderConfirmation: loadLater(
    async () =>
      (await import("../screens/orders/dine-in-pre-order-confirmation")).DineInPreOrderConfirmation,
    { startsAnew: true },
  ),
  CurbsidePickup: loadLater(
    async () => (await import("../screens/orders/curbside-pickup")).CurbsidePickup,
  ),
  EnterCVV: loadLater(
    async () => (await import("../components/sheets/enter-cvv-bottom-sheet")).EnterCVVBottomSheet,
  ),
  TogoDelivery: loadLater(loadDeliveryAddress),
  DeliveryAddress: loadLater(loadDeliveryAddress),
  DeliveryRestaurantAndTime: loadLater(loadDeliveryDetails),
  RestaurantDateTime: loadLater(loadDeliveryDetails),
  MyAccount: loadLater(async () => (await import("../screens/account/my-account")).MyAccount, {
    Skeleton: MyAccountSkeleton,
  }),
  EditProfileInfo: loadLater(
    async () => (await import("vornix/features/account/profile/edit-profile-info")).EditProfileInfo,
  ),
  OrderHistory: loadLater(
    async () => (await import("vornix/features/account/orders/order-history")).OrderHistory,
  ),
  OrderHistoryDetails: loadLater(
    async () => (await import("../screens/account/order-history-details")).OrderHistoryDetails,
  ),
  PaymentOptions: loadLater(
    async () => (await import("vornix/features/account/payment/payment-options")).PaymentOptions,
  ),
  AddCard: loadLater(async () => (await import("../screens/account/add-card")).AddCard),
  ShowCreditCard: loadLater(
    async () => (await import("../screens/account/show-credit-card")).ShowCreditCard,
  ),
  ShowGiftCard: loadLater(
    async () => (await import("../screens/account/show-gift-card")).ShowGiftCard,
  ),
  CreateAccountConfirmation: loadLater(
    async () =>
      (await import("../screens/account/create-account-confirmation"))
        .CreateAccountConfirmationScreen,
  ),
  ChangeFirstName: loadLater(async () => (await loadChangeName()).ChangeFirstName),
  ChangeLastName: loadLater(async () => (await loadChangeName()).ChangeLastName),
  ChangeMobileNumber: loadLater(
    async () =>
      (await import("vornix/features/account/edit/change-mobile-number")).ChangeMobileNumber,
  ),
  ChangePassword: loadLater(
    async () => (await import("vornix/features/account/edit/change-password")).ChangePassword,
  ),
  ChangeBirthday: loadLater(
    async () => (await import("vornix/features/account/edit/change-birthday")).ChangeBirthday,
  ),
  EditEmail: loadLater(async () => (await import("../screens/account/edit-email")).EditEmailScreen),
  Login: loadLater(async () => (await loadSignIn()).LoginScreen),
  SocialLink: loadLater(async () => (await loadSignIn()).SocialLinkScreen),
  ConfirmPassword: loadLater(async () => (await loadSignIn()).ConfirmPasswordScreen),
  CreateAccount: loadLater(async () => (await loadSignIn()).CreateAccountScreen, {
    Skeleton: CreateAccountSkeleton,
    startsAnew: true,
  }),
  CreateAccountForAppleSignin: loadLater(
    async () => (await loadSignIn()).CreateAccountForAppleSigninScreen,
  ),
  ForgotPassword: loadLater(async () => (await loadSignIn()).ForgotPasswordScreen, {
    Skeleton: ForgotPasswordSkeleton,
    startsAnew: true,
  }),
  CheckYourMail: loadLater(async () => (await loadSignIn()).CheckYourMailScreen),
  ResetPassword: loadLater(async () => (await loadSignIn()).ResetPasswordScreen, {
    startsAnew: true,
  }),
  Settings: loadLater(async () => (await import("vornix/features/account/help/settings")).Settings),
  DeleteAccount: loadLater(
    async () => (await import("../screens/account/delete-account")).DeleteAccount,
  ),
  Faqs: loadLater(async () => (await loadNotices()).Faqs),
  PrivacyNotice: loadLater(async () => (await loadNotices()).PrivacyNotice),
  LegalNotice: loadLater(async () => (await loadNotices()).LegalNotice),
  AppUpdateAvailable: loadLater(
    async () => (await import("../screens/start/app-update-available")).AppUpdateAvailable,
  ),
  DefaultMores: loadLater(async () => (await import("../screens/developer-settings/more")).More),
  Location: loadLater(async () => (await loadSelectLocation()).LocationTab),
  LocationChangeOverlay: loadLater(async () => (await loadSelectLocation()).LocationChangeOverlay),
  LocationsTopTabScreen: loadLater(
    async () =>
      (await import("../screens/restaurants/locations-top-tabs")).LocationsTopTabsNavigation,
  ),
  RestaurantDetails: loadLater(
    async () => (await import("../screens/restaurants/restaurant-details")).RestaurantDetails,
    { Skeleton: ResataurantDetailsSkeleton, startsAnew: true },
  ),
  PreferredLocation: loadLater(
    async () => (await import("../screens/restaurants/preferred-location")).PreferredLocation,
    { Skeleton: PreferredLocationSkeleton, startsAnew: true },
  ),
  JoinWaitlist: loadLater(
    async () => (await import("../screens/waitlist/join-waitlist")).JoinWaitlist,
    { Skeleton: JoinWaitlistSkeleton },
  ),
  WaitlistDetails: loadLater(
    async () => (await import("../screens/waitlist/waitlist-details")).WaitlistDetails,
    { Skeleton: WaitlistDetailsSkeleton },
  ),
  EditWaitlist: loadLater(
    async () => (await import("../screens/waitlist/edit-waitlist")).EditWaitlist,
    { Skeleton: EditWaitlistSkeleton },
  ),
  WaitlistVisibility: loadLater(
    async () => (await import("../screens/waitlist/waitlist-visibility")).WaitlistVisibilityScreen,
    { Skeleton: WaitlistDetailsSkeleton },
  ),
  ReservationsWithTopTabs: loadLater(
    async () =>
      (await import("../screens/reservations/reservations-with-top-tabs")).ReservationsWithTopTabs,
  ),
  ReserveTable: loadLater(
    async () => (await import("../screens/reservations/reserve-table")).ReserveTable,
  ),
  MyReservations: loadLater(
    async () => (await import("../screens/reservations/my-reservations")).MyReservations,
  ),
  ReservationConfirmation: loadLater(
    async () =>
      (await import("../screens/reservations/reservation-confirmation")).ReservationConfirmation,
  ),
  ActiveCallScreen: loadLater(
    async () => (await import("../screens/reservations/active-call-screen")).ActiveCallScreen,
  ),
  WineListStack: loadLater(
    async () => (await import("../screens/wine/wine-list-stack")).WineListStack,
  ),
  WineLockerStack: loadLater(
    async () => (await import("../screens/wine/wine-locker-stack")).WineLockerStack,
  ),
  Keyholders: loadLater(async () => (await loadLockerScreens()).KeyholdersScreen, {
    Skeleton: KeyHoldersLandingSkeleton,
  }),
  AddKeyholder: loadLater(async () => (await loadLockerScreens()).KeyholderFormScreen, {
    Skeleton: AddKeyHolderSkeleton,
  }),
  EditKeyholder: loadLater(async () => (await loadLockerScreens()).KeyholderFormScreen),
  GiftWine: loadLater(async () => (await import("../screens/wine/gift-wine")).GiftWineScreen),
  WineGiftConfirmation: loadLater(
    async () => (await loadLockerScreens()).WineGiftConfirmationScreen,
  ),
  WineDetailsModal: loadLater(
    async () => (await import("../screens/wine/wine-details")).WineDetailsScreen,
    { Skeleton: WineDetailsSkeleton, startsAnew: true },
  ),
  "App.Biometric": loadLater(async () => (await loadBiometrics()).AppBiometricScreen),
  "Auth.BiometricAuth": loadLater(async () => (await loadBiometrics()).AuthBiometricScreen),
};
