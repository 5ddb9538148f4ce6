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
import { lazyComponent } from "vornix/widgets/layout/lazy-component";
import { CartSkeleton } from "vornix/widgets/skeletons/cart-skeleton";
import { CurbsideCheckinSkeleton } from "vornix/widgets/skeletons/curbside-checkin-skeleton";
import { PreferredLocationSkeleton } from "vornix/widgets/skeletons/preferred-location-skeleton";
import { HomeBackground } from "../screens/frame/skeletons/home-screen-skeleton";
import { MenuStackSkeleton } from "../screens/frame/skeletons/menu-stack-skeleton";
import { MoreStackSkeleton } from "../screens/frame/skeletons/more-stack-skeleton";

// biome-ignore lint/suspicious/noExplicitAny: each screen declares its own route parameters
const loadScreen = lazyComponent<any>;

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
const loadPlaceholders = () => import("../screens/frame/placeholders");
const loadBiometrics = () => import("../screens/frame/biometrics/biometric-screens");

const loadLocationTabs = () => import("../screens/restaurants/locations-top-tabs");

/** The screens by route name. They load their code lazily. */
export const screens = {
  // Lazy like the others, so that the tab bar already works while the home screen renders.
  Home: loadScreen(async () => (await import("../screens/home/home")).Home, {
    Skeleton: HomeBackground,
  }),
  HomescreenPromotion: loadScreen(
    async () => (await import("../screens/home/homescreen-promotion")).HomescreenPromotion,
  ),
  More: loadScreen(loadMoreStack, { Skeleton: MoreStackSkeleton }),
  MoreStack: loadScreen(loadMoreStack),
  Profile: loadScreen(async () => (await import("../screens/frame/more-menu/more-menu")).MoreMenu),
  AuthStack: loadScreen(async () => (await import("./auth-stack")).AuthStack),
  MenuStack: loadScreen(async () => (await import("../screens/menu/menu-stack")).MenuStack, {
    Skeleton: MenuStackSkeleton,
  }),
  CategorySeeAll: loadScreen(
    async () => (await import("../screens/menu/category-see-all")).CategorySeeAll,
  ),
  OrderSettings: loadScreen(
    async () =>
      (await import("vornix/features/restaurants/order-settings/view/order-settings"))
        .OrderSettings,
  ),
  MenuDetails: loadScreen(async () => (await import("../screens/menu/menu-details")).MenuDetails),
  QRScanner: loadScreen(async () => (await import("../components/camera/qr-scanner")).QRScanner),
  Cart: loadScreen(async () => (await import("../screens/cart/cart")).CartScreen, {
    Skeleton: CartSkeleton,
    resetsOnNewParams: true,
  }),
  OrderConfirmation: loadScreen(
    async () => (await import("../screens/orders/order-confirmation")).OrderConfirmationScreen,
    { Skeleton: OrderConfirmationMobileSkeleton, resetsOnNewParams: true },
  ),
  CheckoutStack: loadScreen(
    async () => (await import("../screens/checkout/checkout-top-tab-stack")).CheckoutTopTabStack,
    { Skeleton: OrderDetailsSkeleton },
  ),
  OrderTracking: loadScreen(
    async () => (await import("../screens/orders/order-tracking")).OrderTrackingContainer,
    { Skeleton: OrderTrackingSkeleton, resetsOnNewParams: true },
  ),
  MobilePay: loadScreen(async () => (await import("../screens/mobile-pay/mobile-pay")).MobilePay),
  HowMobilePayWorks: loadScreen(
    async () => (await import("../screens/mobile-pay/how-mobile-pay-works")).HowMobilePayWorks,
  ),
  MobilePayCheckout: loadScreen(
    async () =>
      (await import("vornix/features/mobile-pay/view/payment-page/mobile-pay-checkout"))
        .MobilePayCheckout,
  ),
  CurbsideCheckin: loadScreen(
    async () => (await import("../screens/orders/curbside-checkin")).CurbsideCheckinScreen,
    { Skeleton: CurbsideCheckinSkeleton, resetsOnNewParams: true },
  ),
  DineInPreOrderCheckout: loadScreen(
    async () =>
      (await import("vornix/features/orders/dine-in/view/checkout/dine-in-checkout"))
        .DineInCheckout,
  ),
  DineInPreOrderConfirmation: loadScreen(
    async () =>
      (await import("../screens/orders/dine-in-pre-order-confirmation")).DineInPreOrderConfirmation,
    { resetsOnNewParams: true },
  ),
  CurbsidePickup: loadScreen(
    async () => (await import("../screens/orders/curbside-pickup")).CurbsidePickup,
  ),
  EnterCVV: loadScreen(
    async () => (await import("../components/sheets/enter-cvv-bottom-sheet")).EnterCVVBottomSheet,
  ),
  TogoDelivery: loadScreen(loadDeliveryAddress),
  DeliveryAddress: loadScreen(loadDeliveryAddress),
  DeliveryRestaurantAndTime: loadScreen(loadDeliveryDetails),
  RestaurantDateTime: loadScreen(loadDeliveryDetails),
  MyAccount: loadScreen(async () => (await import("../screens/account/my-account")).MyAccount, {
    Skeleton: MyAccountSkeleton,
  }),
  EditProfileInfo: loadScreen(
    async () => (await import("vornix/features/account/profile/edit-profile-info")).EditProfileInfo,
  ),
  OrderHistory: loadScreen(
    async () => (await import("vornix/features/account/orders/order-history")).OrderHistory,
  ),
  OrderHistoryDetails: loadScreen(
    async () => (await import("../screens/account/order-history-details")).OrderHistoryDetails,
  ),
  PaymentOptions: loadScreen(
    async () => (await import("vornix/features/account/payment/payment-options")).PaymentOptions,
  ),
  AddCard: loadScreen(async () => (await import("../screens/account/add-card")).AddCard),
  ShowCreditCard: loadScreen(
    async () => (await import("../screens/account/show-credit-card")).ShowCreditCard,
  ),
  ShowGiftCard: loadScreen(
    async () => (await import("../screens/account/show-gift-card")).ShowGiftCard,
  ),
  CreateAccountConfirmation: loadScreen(
    async () =>
      (await import("../screens/account/create-account-confirmation"))
        .CreateAccountConfirmationScreen,
  ),
  ChangeFirstName: loadScreen(async () => (await loadChangeName()).ChangeFirstName),
  ChangeLastName: loadScreen(async () => (await loadChangeName()).ChangeLastName),
  ChangeMobileNumber: loadScreen(
    async () =>
      (await import("vornix/features/account/edit/change-mobile-number")).ChangeMobileNumber,
  ),
  ChangePassword: loadScreen(
    async () => (await import("vornix/features/account/edit/change-password")).ChangePassword,
  ),
  ChangeBirthday: loadScreen(
    async () => (await import("vornix/features/account/edit/change-birthday")).ChangeBirthday,
  ),
  EditEmail: loadScreen(
    async () => (await import("../screens/account/edit-email")).EditEmailScreen,
  ),
  Login: loadScreen(async () => (await loadSignIn()).LoginScreen),
  SocialLink: loadScreen(async () => (await loadSignIn()).SocialLinkScreen),
  ConfirmPassword: loadScreen(async () => (await loadSignIn()).ConfirmPasswordScreen),
  CreateAccount: loadScreen(async () => (await loadSignIn()).CreateAccountScreen, {
    Skeleton: CreateAccountSkeleton,
    resetsOnNewParams: true,
  }),
  CreateAccountForAppleSignin: loadScreen(
    async () => (await loadSignIn()).CreateAccountForAppleSigninScreen,
  ),
  ForgotPassword: loadScreen(async () => (await loadSignIn()).ForgotPasswordScreen, {
    Skeleton: ForgotPasswordSkeleton,
    resetsOnNewParams: true,
  }),
  CheckYourMail: loadScreen(async () => (await loadSignIn()).CheckYourMailScreen),
  ResetPassword: loadScreen(async () => (await loadSignIn()).ResetPasswordScreen, {
    resetsOnNewParams: true,
  }),
  Settings: loadScreen(
    async () => (await import("vornix/features/account/help/settings")).Settings,
  ),
  DeleteAccount: loadScreen(
    async () => (await import("../screens/account/delete-account")).DeleteAccount,
  ),
  Faqs: loadScreen(async () => (await loadNotices()).Faqs),
  PrivacyNotice: loadScreen(async () => (await loadNotices()).PrivacyNotice),
  LegalNotice: loadScreen(async () => (await loadNotices()).LegalNotice),
  CriticalMode: loadScreen(
    async () => (await import("vornix/features/account/help/critical-mode")).CriticalMode,
  ),
  AppUpdateAvailable: loadScreen(
    async () => (await import("../screens/start/app-update-available")).AppUpdateAvailable,
  ),
  DefaultMores: loadScreen(async () => (await import("../screens/developer-settings/more")).More),
  Location: loadScreen(async () => (await loadSelectLocation()).LocationTab),
  LocationChangeOverlay: loadScreen(async () => (await loadSelectLocation()).LocationChangeOverlay),
  LocationsTopTabScreen: loadScreen(
    async () => (await loadLocationTabs()).LocationsTopTabsNavigation,
  ),
  NearByLocations: loadScreen(async () => (await loadLocationTabs()).NearByLocations),
  MyLocations: loadScreen(async () => (await loadLocationTabs()).MyLocationsTab),
  RestaurantDetails: loadScreen(
    async () => (await import("../screens/restaurants/restaurant-details")).RestaurantDetails,
    { Skeleton: ResataurantDetailsSkeleton, resetsOnNewParams: true },
  ),
  PreferredLocation: loadScreen(
    async () => (await import("../screens/restaurants/preferred-location")).PreferredLocation,
    { Skeleton: PreferredLocationSkeleton, resetsOnNewParams: true },
  ),
  JoinWaitlist: loadScreen(
    async () => (await import("../screens/waitlist/join-waitlist")).JoinWaitlist,
    { Skeleton: JoinWaitlistSkeleton },
  ),
  WaitlistDetails: loadScreen(
    async () => (await import("../screens/waitlist/waitlist-details")).WaitlistDetails,
    { Skeleton: WaitlistDetailsSkeleton },
  ),
  EditWaitlist: loadScreen(
    async () => (await import("../screens/waitlist/edit-waitlist")).EditWaitlist,
    { Skeleton: EditWaitlistSkeleton },
  ),
  WaitlistVisibility: loadScreen(
    async () => (await import("../screens/waitlist/waitlist-visibility")).WaitlistVisibilityScreen,
    { Skeleton: WaitlistDetailsSkeleton },
  ),
  ReservationsWithTopTabs: loadScreen(
    async () =>
      (await import("../screens/reservations/reservations-with-top-tabs")).ReservationsWithTopTabs,
  ),
  ReserveTable: loadScreen(
    async () => (await import("../screens/reservations/reserve-table")).ReserveTable,
  ),
  MyReservations: loadScreen(
    async () => (await import("../screens/reservations/my-reservations")).MyReservations,
  ),
  ReservationConfirmation: loadScreen(
    async () =>
      (await import("../screens/reservations/reservation-confirmation")).ReservationConfirmation,
  ),
  ActiveCallScreen: loadScreen(
    async () => (await import("../screens/reservations/active-call-screen")).ActiveCallScreen,
  ),
  WineListStack: loadScreen(
    async () => (await import("../screens/wine/wine-list-stack")).WineListStack,
  ),
  WineLockerStack: loadScreen(
    async () => (await import("../screens/wine/wine-locker-stack")).WineLockerStack,
  ),
  WineLockerOnboarding: loadScreen(
    async () =>
      (await import("vornix/features/wine/onboarding/view/wine-locker-onboarding"))
        .WineLockerOnboarding,
  ),
  Keyholders: loadScreen(async () => (await loadLockerScreens()).KeyholdersScreen, {
    Skeleton: KeyHoldersLandingSkeleton,
  }),
  AddKeyholder: loadScreen(async () => (await loadLockerScreens()).KeyholderFormScreen, {
    Skeleton: AddKeyHolderSkeleton,
  }),
  EditKeyholder: loadScreen(async () => (await loadLockerScreens()).KeyholderFormScreen),
  GiftWine: loadScreen(async () => (await import("../screens/wine/gift-wine")).GiftWineScreen),
  WineGiftConfirmation: loadScreen(
    async () => (await loadLockerScreens()).WineGiftConfirmationScreen,
  ),
  WineDetailsModal: loadScreen(
    async () => (await import("../screens/wine/wine-details")).WineDetailsScreen,
    { Skeleton: WineDetailsSkeleton, resetsOnNewParams: true },
  ),
  "App.Biometric": loadScreen(async () => (await loadBiometrics()).AppBiometricScreen),
  "Auth.BiometricAuth": loadScreen(async () => (await loadBiometrics()).AuthBiometricScreen),
  Favourites: loadScreen(async () => (await loadPlaceholders()).Favourites),
  Delivery: loadScreen(async () => (await loadPlaceholders()).Delivery),
  EClub: loadScreen(async () => (await loadPlaceholders()).EClub),
  GiftCards: loadScreen(async () => (await loadPlaceholders()).GiftCards),
};
