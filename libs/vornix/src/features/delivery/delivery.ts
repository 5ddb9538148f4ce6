import { reaction } from "mobx";
import { firstErrorOf } from "vornix/api/errors/first-error";
import { UIError } from "vornix/api/errors/ui-error";
import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import type { SessionDetails } from "vornix/api/types/user-types";
import { Base, type Store } from "vornix/core/base";
import type { Messages } from "vornix/core/messages/messages";
import type { Root } from "vornix/core/root";
import { TOGO_DELIVERY_ERROR_POP_UP_TYPE } from "vornix/foundation/delivery-dialogs";
import { PlatformType } from "vornix/foundation/platform-type";
import type { ClockTime } from "vornix/foundation/time-kinds";
import { TimeModel } from "../cart/times/time-model";
import { CateringDelivery } from "./catering-delivery";
import type { DeliveryInterface } from "./delivery-interface";
import { DeliveryModel } from "./delivery-model";
import { PlaceFinder } from "./find-places";
import { RestaurantFinder } from "./find-restaurants";
import { QuoteDesk, quoteRecord } from "./get-quote";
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

/**
 * Brings an order to the guest's door: from an address to the restaurant that delivers there, a
 * time, and either a courier with a quote (`isTogo`, all that the phone does) or catering. At any
 * point the guest may decide to fetch the order instead.
 */
export class Delivery extends Base implements Store, DeliveryInterface {
  readonly appMessages: Messages;
  readonly deliveryModel: DeliveryModel;
  readonly timeModel: TimeModel;

  readonly places = new PlaceFinder(this);
  readonly restaurants = new RestaurantFinder(this);
  readonly times = new TimesLoader(this);
  private readonly quotes = new QuoteDesk(this);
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

  /** The web pages go on with what the guest entered before; the phone begins afresh. */
  async init() {
    const { platformUtil, user, common } = this.rootStore;
    if (!this.isApp) await this.persist(platformUtil, "Local", "Delivery", this.deliveryModel);
    this.followSession(user.sessionDetails);
    this.deliveryModel.setAppAttributes(common.appAttributes);
    this.timeModel.setAppAttributes(common.appAttributes);
  }

  async refresh() {}
  async reset() {}

  /** The chosen day stays while the order is the same, because the slots lie on it. */
  private followSession(details: SessionDetails | null) {
    const { deliveryModel, timeModel } = this;
    const day = timeModel._selectedCalendarDate;
    const orderBefore = deliveryModel._sessionDetails?.orderContext?.orderId;
    deliveryModel.setSessionDetails(details);
    timeModel.resetTimeModel();
    timeModel.setSessionDetails(details);
    if (details?.orderContext?.orderId === orderBefore) timeModel.selectedCalendarDate = day;
    deliveryModel.noOfGuests = details?.deliveryGroup?.partySize;
  }

  // What the pages ask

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

  /** Whether the delivering restaurant doesn't take orders online yet today, or no longer. */
  get isEarlyHours() {
    return this.timeOfOrdering === "early";
  }
  get isAfterHours() {
    return this.timeOfOrdering === "late";
  }

  private get timeOfOrdering() {
    const { capacitySlotsResponse, restaurantLocalTime, restaurantNow } = this.timeModel;
    const time = capacitySlotsResponse?.currentTime?.time ? restaurantLocalTime : restaurantNow;
    return compareToHours(time, this.deliveryModel.togoDeliveryOnlineOrderingHours);
  }

  // From the address to the restaurant and its times

  searchAddressSuggestions = (text: string) => this.places.suggestFor(text);
  getDeliveryRestaurants = () => this.steps.watch(this.restaurants.find());

  /** Answers whether the time model has the times that were asked for. */
  async fetchTimes(
    isPickup = false,
    restaurantNumber?: string | number | null,
    date?: ClockTime | null,
  ) {
    const answer = await this.times.load({ isPickup, restaurantNumber, date });
    if (answer === "failed" && !this.isTogo) {
      this.appMessages.showError("Error", "Something went wrong");
    }
    return answer === true;
  }

  onDeliveryAddressContinue = this.steps.add(() =>
    this.isTogo ? quoteForAddress(this) : this.catering.continueToTime(),
  );

  /** Answers later whether the guest still wants the address that they want now. */
  watchAddress() {
    const { isAddressSelected, selectedUserLocation } = this.deliveryModel;
    return () =>
      this.deliveryModel.isAddressSelected === isAddressSelected &&
      this.deliveryModel.selectedUserLocation === selectedUserLocation;
  }

  /** Forgets the address, for a guest who begins anew. */
  clearValues() {
    this.steps.abandon();
    this.deliveryModel.locationSearchString = null;
    this.deliveryModel.suggestionsOpen = false;
    this.deliveryModel.isAddressSelected = false;
  }

  // A courier's delivery

  createQuote = (time: ClockTime<Date>) => this.quotes.ask(time);
  onTogoDeliveryContinue = this.steps.add(() => quoteOrConfirm(this));
  confirmTogoDelivery = this.steps.add((startTimeInMs?: number) =>
    confirmDelivery(this, startTimeInMs),
  );

  // Catering

  setDeliveryAddress = (restaurantNumber?: string | number) =>
    this.catering.handOverAddress(restaurantNumber);
  changeDeliveryRestaurant = (restaurant: ListedRestaurant) =>
    this.catering.changeRestaurant(restaurant);
  setDeliveryTime = this.steps.add(() => this.catering.setTime());
  loadDeliveryDateAndTimePage = this.pageLoads.add(async () => {
    if (this.isTogo || this.deliveryModel.isDeliveryRestaurantApiCallStatus) return;
    await this.getDeliveryRestaurants();
    if (!this.timeModel.areSlotsAvailable) await this.fetchTimes();
    if (this.deliveryModel.donotDeliver) this.showNotDeliverable();
  });

  // Fetching the order instead

  deliveryToPickupSwitch = this.steps.add((restaurantNumber?: string | number) =>
    pickUpAt(this, restaurantNumber),
  );
  onOrderPickupPress = this.switches.add(() => pickUpInstead(this));
  selectRestaurant = this.steps.add((restaurantNumber: string | number) =>
    moveOrder(this, restaurantNumber),
  );

  // What the guest and analytics are told

  /** The page then lists restaurants where the guest can fetch the order. */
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

  /** Without an answer of the servers there is nothing more to say than that it failed. */
  reportFailure(failure: unknown) {
    if (!(failure instanceof UIError)) return;
    const { code, message } = firstErrorOf(failure);
    this.rootStore.user.analyticsModel.dispatchTogoDeliveryErrorEvent(code, message);
  }

  dispatchTogoDeliveryQuote() {
    this.rootStore.user.analyticsModel.dispatchTogoDeliveryQuoteSubmittedEvent(quoteRecord(this));
  }

  /** Only the first entry in an untouched form counts as its start. */
  dispatchDeliveryFormStartEvent(formType: string) {
    const { analyticsModel } = this.rootStore.user;
    if (!analyticsModel.isDeliveryFormDirty && !analyticsModel.isEditDelivery) {
      analyticsModel.dispatchFormStartEvent({ formType, timeStamp: new Date().toLocaleString() });
    }
    analyticsModel.isDeliveryFormDirty = true;
  }
}
