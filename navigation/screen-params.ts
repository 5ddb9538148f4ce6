import type { ComponentProps } from "react";
import type { Locker } from "vornix/api/types/wine-locker-types";
import type { AudioDevices, VoiceCall } from "vornix/core/voice-call";
import type { OrderHistoryDetailsProps } from "vornix/features/account/orders/order-history-details-component";
import type { ShownGiftCard } from "vornix/features/account/payment/gift-card-large";
import type { SelectionOptions } from "vornix/features/restaurants/search/use-select-restaurant";
import type { ShownWine } from "vornix/features/wine/details/view/shown-wine";
import type { WineGiftAccepted } from "vornix/features/wine/gifts/view/wine-gift-accepted";
import type { WineGiftDetails } from "vornix/features/wine/gifts/view/wine-gift-details";
import type { AddEditKeyholder } from "vornix/features/wine/keyholders/view/add-edit-keyholder";
import type { BottomCTA } from "vornix/features/wine/list/view/wine-list-item";
import type { WineLockerConfirmation } from "vornix/features/wine/locker/view/wine-locker-confirmation";
import type { CreditCardFlowSource } from "vornix/foundation/card-form";
import type { CurbsideCheckinSource } from "vornix/foundation/curbside";
import type { Pairs } from "./route-params";

interface Dish {
  slug?: string;
  id?: string;
}

interface Notice {
  /** Replaces the usual title. */
  setting?: { title?: string };
}

interface ShownWineParams {
  wine?: ShownWine;
  showBottomCTA?: BottomCTA;
  showInfoOnly?: boolean;
}

export interface RestaurantChoice extends Omit<SelectionOptions, "navigateBack"> {
  locationScreenHeaderTitle?: string;
  isPreferredLocationScreen?: boolean;
  fromHeader?: boolean;
  noFilteringByTogo?: boolean;
  filterByReservation?: boolean;
  /** Where to search if the guest has typed no place and their position is unknown. */
  initialRestaurantCoord?: { lat?: number; long?: number } | null;
}

/** The parameters of the routes that have any. Links pass those named `params` as JSON. */
export interface ScreenParams {
  ActiveCallScreen: { call?: VoiceCall; audioDevices?: AudioDevices };
  AddCard: { source?: CreditCardFlowSource };
  AddKeyholder: ComponentProps<typeof AddEditKeyholder>;
  CategorySeeAll: { categoryCode?: string; hasSub?: boolean };
  CurbsideCheckin: {
    params?: string;
    tokenId?: string;
    checkInSource?: CurbsideCheckinSource;
  };
  DineInPreOrderConfirmation: { orderId?: string };
  EditEmail: { heading?: string };
  EditKeyholder: ComponentProps<typeof AddEditKeyholder>;
  Faqs: Notice;
  LegalNotice: Notice;
  LockerDetails: { lockerDetails: Locker };
  MenuDetails: Dish;
  /** The dish to open once the order has a restaurant. */
  MenuListing: Dish;
  MenuStack: { params?: string; screen?: string };
  /** `codesObj` is JSON. */
  MobilePay: { codesObj?: string; fromOrderTracking?: boolean };
  MoreStack: { screen: "Profile"; params: ScreenParams["Profile"] };
  /** The screen to return to: "Homescreen" or "JoinWaitlist". */
  MyAccount: { NavigatedFrom?: string };
  OrderConfirmation: { orderId?: string };
  OrderHistoryDetails: Pick<
    OrderHistoryDetailsProps,
    "isCurbside" | "orderNumber" | "restaurantName"
  >;
  OrderTracking: { params?: string };
  PreferredLocation: RestaurantChoice;
  PrivacyNotice: Notice;
  Profile: { action?: string; fromWineScreen?: boolean };
  /** `onDataCapture` is called with the code's text. The scanner closes once it has resolved. */
  QRScanner: { onDataCapture?: (text: string) => unknown };
  ReservationsWithTopTabs: {
    action?: string;
    confirmationNumber?: string;
    reservationDate?: string;
    tabIndex?: number;
  };
  ReserveTable: { confirmationNumber?: string; reservationDate?: string };
  ResetPassword: { uid?: string; fptoken?: string };
  RestaurantDetails: { restaurantNumber?: number | string };
  ShowCreditCard: { cardIndex?: number };
  ShowGiftCard: { cardDetails?: ShownGiftCard };
  SocialLink: { socialAccountType?: string };
  WaitlistDetails: { showOnJoinBanner?: boolean };
  WaitlistVisibility: {
    params?: string;
    token?: string;
    corporationId?: string;
    locationNumber?: string;
    visitId?: string;
  };
  WineDetails: ShownWineParams;
  WineDetailsModal: ShownWineParams;
  WineGiftAccepted: ComponentProps<typeof WineGiftAccepted>;
  WineGiftDetails: ComponentProps<typeof WineGiftDetails>;
  WineListLocation: { showBottomCTA?: BottomCTA };
  WineLockerConfirmation: ComponentProps<typeof WineLockerConfirmation>;
}

/** The parameters of one route. */
export type ParamsOf<Name> = Name extends keyof ScreenParams ? ScreenParams[Name] : undefined;

/** The route of a screen that stores and widgets open, so that its parameters may be a list. */
export interface Route<Name extends keyof ScreenParams> {
  params?: ScreenParams[Name] | Pairs;
}
