import { reaction } from "mobx";
import { firstErrorOf } from "vornix/api/errors/first-error";
import { UIError } from "vornix/api/errors/ui-error";
import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import type { SessionDetails } from "vornix/api/types/user-types";
import { Base, type Store } from "vornix/core/base";
import type { Messages } from "vornix/core/messages/messages";
import type { Root } from "vornix/core/root";
import { TimeModel } from "vornix/features/cart/times/time-model";
import { TOGO_DELIVERY_ERROR_POP_UP_TYPE } from "vornix/foundation/delivery-dialogs";
import { PlatformType } from "vornix/foundation/platform-type";
import type { ClockTime } from "vornix/foundation/time-kinds";
import { CateringDelivery } from "./catering-delivery";
import type { DeliveryInterface } from "./delivery-interface";
import { DeliveryModel } from "./delivery-model";
import { PlaceFinder } from "./find-places";
import { RestaurantFinder } from "./find-restaurants";
import { QuoteLoader, quoteRecord } from "./get-quote";
import { TimesLoader } from "./load-times";
import { compareToHours } from "./ordering-hours";
import { Steps } from "./steps";
import { moveOrder, pickUpAt, pickUpInstead } from "./switch-to-pickup";
import { confirmDelivery, quoteForAddress, quoteOrConfirm } from "./togo-delivery";

declare module "vornix/core/page-stores" {
  interface PageStores {
    delivery: Delivery;
  }
}

/** Handles deliveries: to-go orders by courier (`isTogo`), and catering. */
export class Delivery extends Base implements Store, DeliveryInterface {
  readonly appMessages: Messages;
  readonly deliveryModel: DeliveryModel;
  readonly timeModel: TimeModel;

  readonly places = new PlaceFinder(this);
  readonly restaurants = new RestaurantFinder(this);
  readonly times = new TimesLoader(this);
  private readonly quotes = new QuoteLoader(this);
  private readonly catering = new CateringDelivery(this);
  private readonly steps = new Steps();
  private readonly switches = new Steps();
  private readonly pageLoads = new Steps();

  constructor(
    readonly rootStore: Root,
    readonly isTogo = false,
  ) {
    super();
    this.appMessages = rootStore.appMessages;
    this.deliveryModel = new DeliveryModel(rootStore.platformUtil, isTogo);
    this.deliveryModel.showPickupBtn = !isTogo;
    this.timeModel = new TimeModel(rootStore.platformUtil);
  }

  // Life cycle

  setupReactions() {
    this.installReactions([
      reaction(
        () => this.rootStore.user.sessionDetails,
        (details) => this.followSession(details),
      ),
      reaction(
        () => this.deliveryModel.deliveryMode,
        (mode) => {
          this.timeModel.deliveryMode = mode;
        },
      ),
    ]);
  }

  /** On the web, restores the guest's earlier input, and saves new input. */
  async init() {
    const { platformUtil, user, common } = this.rootStore;
    if (!this.isApp) await this.persist(platformUtil, "Local", "Delivery", this.deliveryModel);
    this.followSession(user.sessionDetails);
    this.deliveryModel.setAppAttributes(common.appAttributes);
    this.timeModel.setAppAttributes(common.appAttributes);
  }

  async refresh() {}
  async reset() {}

  /**
   * Keeps the selected day while the order is the same, because the loaded times are for this day.
   * Keeps the time that the guest has chosen for a courier, because a quote may be for this time.
   */
  private followSession(details: SessionDetails | null) {
    const { deliveryModel, timeModel } = this;
    const { day, slot } = timeModel.choice;
    const orderBefore = deliveryModel._sessionDetails?.orderContext?.orderId;
    deliveryModel.setSessionDetails(details);
    timeModel.resetTimeModel();
    timeModel.setSessionDetails(details);
    if (slot && this.isTogo) Object.assign(timeModel.choice, { day, slot });
    else if (details?.orderContext?.orderId === orderBefore) timeModel.choice.showDay(day);
    deliveryModel.noOfGuests = details?.deliveryGroup?.partySize;
  }

  // State

  get isApp() {
    return this.rootStore.platformUtil.PLATFORM_TYPE === PlatformType.APP;
  }

  get orderId() {
    return this.rootStore.common.orderID || this.deliveryModel.orderId;
  }

  get isDeliveryLoading() {
    return this.steps.isBusy;
  }
  get isDeliverySwitchLoading() {
    return this.switches.isBusy;
  }
  get isDeliveryPageLoading() {
    return this.pageLoads.isBusy;
  }

  /** Whether the restaurant doesn't accept online orders yet today. */
  get isEarlyHours() {
    return this.timeOfOrdering === "early";
  }
  /** Whether the restaurant no longer accepts online orders today. */
  get isAfterHours() {
    return this.timeOfOrdering === "late";
  }

  private get timeOfOrdering() {
    const { capacitySlotsResponse, restaurantLocalTime, restaurantNow } = this.timeModel;
    const time = capacitySlotsResponse?.currentTime?.time ? restaurantLocalTime : restaurantNow;
    return compareToHours(time, this.deliveryModel.togoDeliveryOnlineOrderingHours);
  }

  // Address, restaurant and times

  searchAddressSuggestions = (text: string) => this.places.suggestFor(text);
  getDeliveryRestaurants = () => this.steps.watch(this.restaurants.find());

  /** Loads a restaurant's times. Resolves to true if the time model now has them. */
  async fetchTimes(
    isPickup = false,
    restaurantNumber?: string | number | null,
    date?: ClockTime | null,
  ) {
    const result = await this.times.load({ isPickup, restaurantNumber, date });
    if (result === "failed" && !this.isTogo) {
      this.appMessages.showError("Error", "Something went wrong");
    }
    return result === true;
  }

  /** Selects a day, and loads its times. */
  lookAt(day: ClockTime) {
    this.timeModel.choice.lookAt(day);
    return this.fetchTimes(false, null, day);
  }

  onDeliveryAddressContinue = this.steps.add(() =>
    this.isTogo ? quoteForAddress(this) : this.catering.continueToTime(),
  );

  /** Returns a function that checks whether the same address is still selected. */
  watchAddress() {
    const { isAddressSelected, selectedUserLocation } = this.deliveryModel;
    return () =>
      this.deliveryModel.isAddressSelected === isAddressSelected &&
      this.deliveryModel.selectedUserLocation === selectedUserLocation;
  }

  /** Clears the address field, and ends the loading state. */
  clearValues() {
    this.steps.abandon();
    this.deliveryModel.locationSearchString = null;
    this.deliveryModel.suggestionsOpen = false;
    this.deliveryModel.isAddressSelected = false;
  }

  // Delivery by courier

  createQuote = (time: ClockTime<Date>) => this.quotes.load(time);
  onTogoDeliveryContinue = this.steps.add(() => quoteOrConfirm(this));
  confirmTogoDelivery = this.steps.add((startTimeInMs?: number) =>
    confirmDelivery(this, startTimeInMs),
  );

  // Catering

  setDeliveryAddress = (restaurantNumber?: string | number) =>
    this.catering.sendAddress(restaurantNumber);
  changeDeliveryRestaurant = (restaurant: ListedRestaurant) =>
    this.catering.changeRestaurant(restaurant);
  setDeliveryTime = this.steps.add(() => this.catering.setTime());
  loadDeliveryDateAndTimePage = this.pageLoads.add(async () => {
    if (this.isTogo || this.deliveryModel.isDeliveryRestaurantApiCallStatus) return;
    await this.getDeliveryRestaurants();
    if (!this.timeModel.areSlotsAvailable) await this.fetchTimes();
    if (this.deliveryModel.donotDeliver) this.showNotDeliverable();
  });

  // Switching to pickup

  deliveryToPickupSwitch = this.steps.add((restaurantNumber?: string | number) =>
    pickUpAt(this, restaurantNumber),
  );
  onOrderPickupPress = this.switches.add(() => pickUpInstead(this));
  selectRestaurant = this.steps.add((restaurantNumber: string | number) =>
    moveOrder(this, restaurantNumber),
  );

  // Dialogs and analytics

  /** Shows that the order can't be delivered to the address. */
  showNotDeliverable() {
    this.deliveryModel.isUnableDeliveryLocationPage = true;
    this.deliveryModel.isUnableDeliveryModelOpen = true;
  }

  showOrderFailed() {
    this.deliveryModel.setShowTogoDeliveryFetchTimesErrorModal(true);
    this.rootStore.common.showDeliveryErrorPopUp(
      TOGO_DELIVERY_ERROR_POP_UP_TYPE.ERROR_ORDER_FAILED,
    );
  }

  reportFailure(failure: unknown) {
    if (!(failure instanceof UIError)) return;
    const { code, message } = firstErrorOf(failure);
    this.rootStore.user.analyticsModel.dispatchTogoDeliveryErrorEvent(code, message);
  }

  dispatchTogoDeliveryQuote() {
    this.rootStore.user.analyticsModel.dispatchTogoDeliveryQuoteSubmittedEvent(quoteRecord(this));
  }

  dispatchDeliveryFormStartEvent(formType: string) {
    const { analyticsModel } = this.rootStore.user;
    if (!analyticsModel.isDeliveryFormDirty && !analyticsModel.isEditDelivery) {
      analyticsModel.dispatchFormStartEvent({ formType, timeStamp: new Date().toLocaleString() });
    }
    analyticsModel.isDeliveryFormDirty = true;
  }
}
