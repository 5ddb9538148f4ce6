import {
  compareStructural,
  computed,
  observable,
  observableRef,
  reaction,
  runInAction,
} from "mobx";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { CheckoutAttributes } from "vornix/api/types/checkout-attributes";
import type { CommerceItem, CommerceOrder } from "vornix/api/types/order-types";
import type { UserProfile } from "vornix/api/types/user-types";
import { Base, type Store } from "vornix/core/base";
import type { Root } from "vornix/core/root";
import { CartModel } from "vornix/features/cart/items/cart-model";
import { leaveWithoutOrder } from "vornix/features/checkout/after-order/leave-checkout";
import { ContactInfoModel } from "vornix/features/checkout/forms/contact-info-model";
import { LocationModel } from "vornix/features/checkout/forms/location-model";
import { LatestRequest } from "vornix/foundation/guards/latest-request";
import { OneAfterAnother } from "vornix/foundation/guards/one-after-another";
import { oneAtATime } from "vornix/foundation/guards/one-at-a-time";
import { PlatformType } from "vornix/foundation/platform-type";
import { joinEclub } from "../confirmation/join-eclub";
import { DineInConfirmationModel } from "./dine-in-confirmation-model";
import type { DineInOrderInterface } from "./dine-in-order-interface";
import { DineInOrderModel } from "./dine-in-order-model";
import * as leaving from "./leave-checkout";
import { openCheckout } from "./open-checkout";
import { showPlacedOrder } from "./show-placed-order";
import { describeFailedStart, startPreOrder } from "./start-pre-order";
import { describeFailedOrder, submitPreOrder } from "./submit-pre-order";
import { switchToPickup } from "./switch-to-pickup";

declare module "vornix/core/page-stores" {
  interface PageStores {
    dineInOrder: DineInOrder;
  }
}

/** The store of dine-in orders, which guests place ahead and pay at the restaurant. */
export class DineInOrder extends Base implements Store, DineInOrderInterface {
  readonly dineInOrderModel = new DineInOrderModel();
  readonly dineInConfirmationModel = new DineInConfirmationModel();
  /** Turns the order's items into rows. */
  readonly cartModel = new CartModel();
  readonly contactInfoModel: ContactInfoModel;
  readonly locationModel = new LocationModel();

  @observableRef accessor cartOrder: CommerceOrder | null = null;
  @observableRef accessor checkoutAttributes: CheckoutAttributes | null = null;
  /**
   * Counts the presses on OK in the "Missing Details" dialog. Above zero, all invalid fields show
   * their error.
   */
  @observable accessor submitCount = 0;

  /** The id of the order that was placed last. */
  placedOrderId: string | undefined;
  readonly checkouts = new LatestRequest();
  readonly confirmations = new LatestRequest();
  private readonly starts = new OneAfterAnother();

  constructor(readonly rootStore: Root) {
    super();
    this.contactInfoModel = new ContactInfoModel(rootStore.platformUtil);
  }

  get isApp() {
    return this.rootStore.platformUtil.PLATFORM_TYPE === PlatformType.APP;
  }

  get appMessages() {
    return this.rootStore.appMessages;
  }
  get analyticsModel() {
    return this.rootStore.user.analyticsModel;
  }
  get _sessionDetails() {
    return this.rootStore.user.sessionDetails;
  }
  get _appAttributes() {
    return this.rootStore.common.appAttributes;
  }

  // Life cycle

  setupReactions() {
    const { common, user } = this.rootStore;
    this.installReactions([
      reaction(
        () => common.appAttributes,
        (attributes) => this._processAppAttributes(attributes),
      ),
      reaction(
        () => this.rootStore.restaurant?.detail,
        (restaurant) => this.dineInConfirmationModel.setRestaurantDetailData(restaurant ?? null),
      ),
      // Compared by value, so reloading an unchanged profile keeps what the guest has typed.
      reaction(
        () => [user.isLoggedIn, user.userProfile],
        () => {
          if (user.isLoggedIn) this._processUserProfile(true, user.userProfile);
        },
        { equals: compareStructural },
      ),
    ]);
  }

  async init() {
    const { platformUtil, common } = this.rootStore;
    const key = "ORDER_LEVEL_INSTRUCTIONS";
    await this.persist(platformUtil, "Session", key, this.dineInOrderModel);
    this._processAppAttributes(common.appAttributes);
  }

  async refresh() {}
  async reset() {}
  async logoutReset() {}

  _processAppAttributes(attributes?: AppAttributes | null) {
    runInAction(() => {
      this.dineInOrderModel.setAppAttributesData(attributes);
      this.dineInConfirmationModel.setAppAttributesData(attributes);
    });
  }

  /** Makes the phone number required, and fills in the contact from the member's profile. */
  _processUserProfile(isLoggedIn: boolean, profile?: UserProfile | null) {
    const { contactInfoModel: contact } = this;
    contact.phoneNumberVisible = true;
    if (!isLoggedIn || !profile) return;
    contact.fillIn(profile);
  }

  // Starting an order, or switching to pickup

  /** Calls run one after another, so a second press continues the order of the first one. */
  initiateDineInOrder = (
    restaurantNumber: string | number,
    visitId?: string,
    source?: string,
    kind?: string,
  ) => this.starts.next(() => startPreOrder(this, { restaurantNumber, visitId, source, kind }));
  dineInToPickupSwitch = oneAtATime(() => switchToPickup(this), "join");
  parseError = (failure: unknown) => describeFailedStart(this, failure);

  // Checkout

  initDineInCheckout = () => openCheckout(this);
  restoreContact = () => {
    const { platformUtil } = this.rootStore;
    return this.persist(platformUtil, "Local", "CHECKOUT_CONTACT_INFO", this.contactInfoModel);
  };

  cartItemTotalQuantity = (items?: CommerceItem[] | null) =>
    (items ?? []).reduce((sum, { quantity }) => sum + quantity, 0);
  @computed get cartItemsCount() {
    return this.cartItemTotalQuantity(this.cartOrder?.commerceItems);
  }
  @computed get itemsForCartDetails() {
    return this.cartModel.getCartItemsFromCommerceItems(this.cartOrder?.commerceItems);
  }

  submitOrder = () => this.rootStore.cover(submitPreOrder(this));
  parseSubmitError = describeFailedOrder;
  redirectToConfirmationPage = (orderId: string) => leaving.openConfirmation(this, orderId);
  redirectToEmptyCartPage = () => leaveWithoutOrder(this);

  // Confirmation

  /** Rejects when the order can't be loaded. */
  getLastOrderData = (orderId?: string | null) => showPlacedOrder(this, orderId);
  setCartItems(items?: CommerceItem[] | null) {
    const rows = this.cartModel.getCartItemsFromCommerceItems(items);
    this.dineInConfirmationModel.setCartItems(rows);
  }
  redirectToMenuPage = async () => leaving.openMenu(this);
  setJoinEClub = oneAtATime((email: string, signUpSource: string, clubs?: string[]) =>
    joinEclub(this.rootStore, { email, signUpSource, clubs: clubs ?? [] }, false),
  );
}
