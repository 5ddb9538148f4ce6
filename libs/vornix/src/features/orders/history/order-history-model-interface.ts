import type { LastOrder } from "vornix/api/services/confirmation-service";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { Menu, UnavailableItemsData } from "vornix/api/types/menu-types";
import type { CommerceItem, CommerceSubItem, PaymentDetail } from "vornix/api/types/order-types";
import type { ProfileOrder, SessionDetails } from "vornix/api/types/user-types";
import type { ReorderItem, ReorderRecord } from "./reorder-items";

/** The group's own pages use these members. */
export interface OrderHistoryModelInterface {
  setSessionDetails: (details: SessionDetails | null) => void;
  setAppAttributesData: (attributes?: AppAttributes | null) => void;
  setMenuDetailData: (menu: Menu | null) => void;
  setUnavailableItemsData: (items: UnavailableItemsData | null) => void;
  setPickupTimeData: (slot: { startTimeInMs?: number } | null | undefined) => void;
  readonly unavailableProducts: Readonly<Record<string, true>>;
  readonly unavailableModifiers: Readonly<Record<string, true>>;
  readonly getMenuListAvailableItemIds: string[];
  checkMenuItemAvailibility: (
    productId: string,
    dayPartInfo: CommerceItem["dayPartInfo"],
    advanceOrdering: CommerceItem["advanceOrdering"],
  ) => { isUnavailable: boolean; unAvailableMessage: string };
  checkSkuAvailibility: (skuId?: string) => boolean;
  _isModifierAvailable: (options?: CommerceSubItem[]) => boolean | undefined;
  makeItemUnavailbeIfAlcohol: (isAlcohol?: boolean) => boolean;
  _isOrderUnAvailable: (items?: ReorderItem[]) => boolean;
  _decodeOrderHistoryItems: (items: CommerceItem[]) => ReorderItem[];
  _decodeOrderHistorySubItems: (options?: CommerceSubItem[]) => string[] | undefined;
  userProfileOrders: ProfileOrder[];
  orderHistoryForReorder: ReorderRecord[] | undefined;
  currentOrderType: number;
  setOrderType: (type: number) => void;
  readonly recentOrder: ReorderRecord | undefined;
  readonly previousOrders: ReorderRecord[] | undefined;
  readonly recentOrderBasicDetails: ProfileOrder;
  readonly previousOrdersBasicDetails: ProfileOrder[];

  // Filling the lists
  setInitialOrderHistoryForReorder: (orders: ProfileOrder[]) => void;
  setProfileOrdersAndHistoryForNonLoggedInUsersApp: (details: LastOrder[]) => void;
  setOrderHistoryForReorderEachItem: (orderId: string, details: LastOrder | null) => void;
  updateOrderHistoryForReorderEachItem: () => void;
  checkProfileOrderAvailabilityForNonLoggedInUsersApp: () => void;

  // Reordering
  currentOrderDetails: { orderId: string; itemId?: string } | null;
  setCurrentOrderDetails: (details: { orderId: string; itemId?: string } | null) => void;
  getRequiredAddToCartData: (
    orderId: string,
    itemId: string,
  ) =>
    | {
        productName: string;
        productPrice: { amount?: number; listPrice?: number; rawtotalprice?: number } | undefined;
        productId: string;
        catalogRefIds: string;
        selectedIds: string[] | undefined;
        quantity: number;
        configQuantity: number;
        fromPage: string;
        smartRecommended: boolean;
        itemInstructions: string | null | undefined;
        guestName: string;
      }
    | undefined;
  getRequiredAddAllToCartData: (orderId: string) =>
    | {
        isUnavailable: boolean;
        itemCourse: string | undefined;
        productId: string;
        catalogRefIds: string;
        selectedIds: string[] | undefined;
        quantity: number;
        configQuantity: number;
        fromPage: string;
        smartRecommended: boolean;
        itemInstructions: string | null | undefined;
        guestName: string;
      }[]
    | undefined;
  getItemName: (orderId: string, productId: string) => string;

  // Details of one order
  selectedOrderId: string;
  currentOrderHistoryItemSummary: LastOrder | null;
  readonly isIndividualOrderHistoryItemLoading: boolean;
  getPaymentDetails: (orderNumber?: string) => PaymentDetail[];
  readonly expiryTime: string;
}
