import type { LastOrder } from "vornix/api/services/confirmation-service";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { CommerceOrder, PaymentDetail, ShippingGroup } from "vornix/api/types/order-types";
import type {
  PhoneDetail,
  RestaurantAddress,
  RestaurantDetails,
} from "vornix/api/types/restaurant-types";
import type { SessionDetails } from "vornix/api/types/user-types";
import type { SisterClub } from "vornix/core/account/sister-clubs";
import type { CartItemRow } from "vornix/features/cart/items/cart-rows";
import type { DateValue } from "vornix/foundation/dates";
import type { DecodedOrderType } from "vornix/foundation/order-types";
import type { MarketingCard, PickupSteps } from "./brand-cards";
import type { InstructionLine } from "./instruction-lines";

/** The group's own pages use these members. */
export interface OrderConfirmationModelInterface {
  readonly _lastOrderData: LastOrder | null;
  readonly _cartItems: CartItemRow[];
  readonly _appAttributes: AppAttributes | null;
  readonly _sessionDetails: SessionDetails | null;
  readonly _restaurantDetail: RestaurantDetails | null;
  setLastOrderData: (placed: LastOrder | null) => void;
  setCartItems: (rows: CartItemRow[]) => void;
  setAppAttributes: (attributes?: AppAttributes | null) => void;
  setRestaurantDetailData: (restaurant?: RestaurantDetails | null) => void;
  setSessionDetails: (session?: SessionDetails | null) => void;
  resetModel: () => void;

  // The order
  readonly completeLastOrder: LastOrder | null;
  readonly lastOrderData: (CommerceOrder & { paymentDetails?: PaymentDetail[] }) | undefined;
  readonly cartItems: CartItemRow[];
  readonly itemsTotalQuantity: number;
  readonly pickupDetails: {
    pickupByName: string | undefined;
    firstName: string | undefined;
    lastName: string | undefined;
    pickupByPhone: string | undefined;
    carType: string | undefined;
    carColor: string | undefined;
    pickupMethod: string | undefined;
  };
  readonly orderInfo: {
    name: string | undefined;
    email: string | undefined;
    orderId: string | undefined;
    orderNumber: string | undefined;
    orderType: number | undefined;
    payInRestaurant: boolean | undefined;
    noOfItems: number | undefined;
    orderAmount: number | undefined;
    items: InstructionLine[];
  };
  readonly priceInfo: {
    tax: number | undefined;
    gratuity: number | undefined;
    subtotal: number | undefined;
    orderTotal: number;
    couponDiscount: number | undefined;
    deliveryFee: number | undefined;
    serviceFee: number | undefined;
    taxesAndFees: number | null | undefined;
    bagFee: number | undefined;
    couponCode: string | null | undefined;
  };
  readonly getPaymentDetails: PaymentDetail[];
  readonly togoDeliveryDetails: {
    shippingAddress: ShippingGroup | undefined;
    restaurantAddress: {
      restaurantName: string | undefined;
      phoneNumber: string | undefined;
      address?: RestaurantAddress;
      phoneDetail?: PhoneDetail[];
    };
  };
  readonly deliveryAddress: {
    deliveryTime: string | undefined;
    latitude: number | undefined;
    longitude: number | undefined;
    deliveryRestaurantName: string | undefined;
    shippingAddress: string;
    shippingAddressName: string | undefined;
    shippingAddressLineTwo: string;
    noOfGuests: unknown;
    phoneNumber: string | undefined;
    deliveryRestaurantId: string | undefined;
  };
  readonly addressDetails: {
    pickupTime: string | undefined;
    pickupTimeForMobile: string | undefined;
    restId: string | undefined;
    latitude: number | undefined;
    longitude: number | undefined;
    restName: string | undefined;
    restAddress: string;
    addressLineTwo: string;
    restPhone: string | undefined;
    noOfGuests: unknown;
  };
  readonly deliveryRestPhoneNumber: string | undefined;
  readonly posCheckReference: string | undefined;
  readonly timeEstimate: string | null;
  decodeSpecialInstructions: () => { items: InstructionLine[] };
  getShareTextDetails: () => {
    orderTotal: string;
    orderType: DecodedOrderType | null;
    pickupDetails: OrderConfirmationModelInterface["pickupDetails"];
    restaurantPhone: string | undefined;
    orderNumber: string | undefined;
    name: string | undefined;
    restaurantDetails: OrderConfirmationModelInterface["addressDetails"];
  };

  // The restaurant and the brand's settings
  readonly isOrderTrackingEnabled: boolean;
  readonly isCurbsideTogo: boolean | undefined;
  readonly isCurbsideNotificationEnabled: boolean | undefined;
  readonly thanksForYourOrderImageURL: string;
  readonly marketingSectionData: MarketingCard[];
  readonly pickupMyOrderDetails: PickupSteps;
  readonly showTakeSurvey: boolean;
  readonly deliverySurveyMbUrl: string | undefined;
  readonly deliverySurveyDeskUrl: string | undefined;
  readonly cateringSurveyMbUrl: string | undefined;
  readonly cateringSurveyDeskUrl: string | undefined;
  readonly togoSurveyMbUrl: string | undefined;
  readonly togoSurveyDeskUrl: string | undefined;
  readonly togoSurveyAppUrl: string | undefined;
  readonly showEclubField: boolean;
  readonly hideRestOfTheBrands: boolean;
  readonly eclubExternalURL: string | undefined;
  readonly signUpSource: { desktop: string | undefined; mobile: string | undefined };
  readonly secondarySignupSources: SisterClub[];

  // Formats
  showFormattedPrice: (value?: number | string | null) => string;
  hideSuperScript: () => boolean;
  getFormatedDateInOC: (time: DateValue, withTime?: boolean) => string;
  getFormatedDateInOCForMobile: (time: DateValue, withTime?: boolean) => string;
}
