import { reaction, runInAction } from "mobx";
import type {
  GiftWine,
  LockerHistory,
  Lockers,
  LockerWine,
} from "vornix/api/types/wine-locker-types";
import { Base, type Store } from "vornix/core/base";
import type { Messages } from "vornix/core/messages/messages";
import { showIfOutcomeUnknown } from "vornix/core/messages/show-if-outcome-unknown";
import { storageKeys } from "vornix/core/persistence/storage-keys";
import type { Root } from "vornix/core/root";
import { ERROR_STRINGS, Errors } from "vornix/foundation/error-texts";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { oneAtATimeForEach } from "vornix/foundation/guards/one-at-a-time-for-each";
import { handle } from "vornix/foundation/handle";
import { countBottle } from "./count-bottles";
import { addKeyholder, removeKeyholder, replaceKeyholder, writeInvitation } from "./keyholders";
import { LockerAccess } from "./locker-access";
import { LockerFinder } from "./locker-finder";
import { countEntry, forgetHistory, loadHistory, showHistory } from "./locker-history";
import {
  acceptGift,
  type RequestedWine,
  requestVisibility,
  requestWine,
  type WineRequest,
} from "./locker-requests";
import { sendGift, writeGift } from "./send-gift";
import { whenReplaced } from "./when-replaced";
import type { WineLockerInterface } from "./wine-locker-interface";
import { type ChosenWine, type GiftRow, WineLockerModel } from "./wine-locker-model";

declare module "vornix/core/page-stores" {
  interface PageStores {
    wineLocker: WineLocker;
  }
}

const firstVisitKey = storageKeys.WINE_LOCKER_FIRST_VISIT;
const memberships = ["WineLockerHolder", "KeyHolder"];
const giftNotSent = "Your request to send a gift was not completed. Please try again.";

/** The wine locker's store: bottles, keyholders, the history and gifts. */
export class WineLocker extends Base implements Store, WineLockerInterface {
  readonly appMessages: Messages;
  readonly wineLockerModel = new WineLockerModel();
  readonly access = new LockerAccess(this);
  readonly lockers = new LockerFinder(this);
  private _showWineLockerOnboarding: boolean | undefined;

  constructor(readonly rootStore: Root) {
    super();
    this.appMessages = rootStore.appMessages;
  }

  // Life cycle

  setupReactions() {
    const { wineLockerModel: model, rootStore } = this;
    this.installReactions([
      reaction(
        () => this.currentRestaurant,
        (restaurant) => {
          if (restaurant) model.wineLockersByOwner = undefined;
        },
      ),
      whenReplaced(
        () => this.currentRestaurant?.restaurantNumber,
        () => this.leaveRestaurant(),
      ),
      whenReplaced(
        () => rootStore.user.userProfile?.userId,
        () => this.forgetGuest(),
      ),
    ]);
  }

  async init() {}
  async refresh() {}

  reset() {
    return this.wineLockerModel.reset();
  }

  private leaveRestaurant() {
    this.wineLockerModel.hasLockerAtCurrentLocation = undefined;
    this.lockers.forgetPublic();
  }

  private forgetGuest() {
    const model = this.wineLockerModel;
    runInAction(() => {
      this.access.forget();
      model.wineLockersByOwner = undefined;
      model.hasLockerAtCurrentLocation = undefined;
      model.wineLockerDetails = undefined;
      model.resetGiftAWine();
      forgetHistory(model);
    });
  }

  // The guest and the restaurant

  get currentRestaurant() {
    return this.rootStore.menuList?.orderSettingsModel.currentRestaurant;
  }

  /** Returns a function that tells whether the guest and the restaurant are still the same. */
  watchPlace() {
    const { user } = this.rootStore;
    const place = () => `${this.currentRestaurant?.restaurantNumber} ${user.userProfile?.userId}`;
    const before = place();
    return () => place() === before;
  }

  /** Returns undefined if the guest neither has a locker nor holds a key to one. */
  haveGuestDesignations() {
    const designations = this.rootStore.user.userProfile?.guestDesignations;
    return designations?.find(({ name }) => memberships.includes(name))?.value;
  }

  async shouldShowWineLockerOnboarding() {
    const { platformUtil } = this.rootStore;
    this._showWineLockerOnboarding ??=
      (await platformUtil.getFromLocalStorage(firstVisitKey)) !== "N";
    return this._showWineLockerOnboarding;
  }

  async setWineLockerFirstVisit(isFirst: boolean) {
    this._showWineLockerOnboarding = isFirst;
    await this.rootStore.platformUtil.saveInLocalStorage(firstVisitKey, isFirst ? "true" : "N");
  }

  /** Requests the guest's account at the lockers' service, even if it is known already. */
  guestAuthentication = async () => {
    await this.orShowError(this.access.authenticate());
  };

  // Lockers

  getCurrentUserCurrentLocationWineLockers = () => this.orShowError(this.lockers.findHere());
  getLockersByLocation = (restaurantNumber: string | number) =>
    this.orShowError(this.lockers.findPublic(restaurantNumber));
  getLockersByOwner = (userID: string) => this.orShowError(this.lockers.showLockersOf(userID));
  cacheLockersByOwner = (lockers: Lockers) => this.lockers.keep(lockers);
  getWineLockerDetails = (lockerID: number) =>
    this.orShowError(this.lockers.loadDetails(lockerID, this.watchPlace()));

  /** The guest's locker that was loaded last. Throws if there is none. */
  get ownLocker() {
    const locker = this.wineLockerModel.wineLockerDetails;
    if (!locker) throw Errors.GET_WINE_LOCKER_DETAILS_FAILED;
    return locker;
  }

  /** Requests wine for the locker from the restaurant. */
  addWineToLocker = (request: WineRequest, wine: RequestedWine) =>
    this.press(["add wine", request], () => requestWine(this, request, wine));
  /** Requests the other visibility from the restaurant. */
  changeLockerVisibility = () =>
    this.press(["change visibility", this.lockerID], () => requestVisibility(this));
  /** Never rejects, because the screens can also open without a history. */
  getWineLockerHistory = async () => {
    await ignoreFailure(this.press(["history", this.lockerID], () => loadHistory(this)));
  };
  processWineLockerHistory = (history: LockerHistory) => showHistory(this.wineLockerModel, history);
  generateHistoryArray = countEntry;

  // Keyholders

  addKeyholder({ message }: { message?: string } = {}) {
    const invitation = writeInvitation(this.wineLockerModel, message);
    return this.press(["invite", this.lockerID, invitation], () => addKeyholder(this, invitation));
  }

  updateKeyholder({ userID, message }: { userID: string; message?: string }) {
    const invitation = writeInvitation(this.wineLockerModel, message);
    return this.press(["replace", this.lockerID, userID, invitation], () =>
      replaceKeyholder(this, userID, invitation),
    );
  }

  removeKeyholder({ userID }: { userID: string }) {
    return this.press(["remove", this.lockerID, userID], () => removeKeyholder(this, userID));
  }

  // Gifts

  addWineToGift(wine: LockerWine) {
    const { selectedWinesForGift: chosen } = this.wineLockerModel;
    this.chooseWines({ ...chosen, [wine.lockerWineID]: { ...wine, noOfBottles: 1 } });
  }

  updateNoOfBottles(lockerWineID: string, change: 1 | -1) {
    const { selectedWinesForGift: chosen } = this.wineLockerModel;
    const wine = chosen[lockerWineID];
    if (!wine?.noOfBottles) return;
    const noOfBottles = wine.noOfBottles + change;
    this.chooseWines({ ...chosen, [lockerWineID]: { ...wine, noOfBottles } });
  }

  removeWineFromGift(lockerWineID: string) {
    const { [lockerWineID]: _, ...others } = this.wineLockerModel.selectedWinesForGift;
    this.chooseWines(others);
  }

  private chooseWines(chosen: Record<string, ChosenWine>) {
    this.wineLockerModel.selectedWinesForGift = chosen;
  }

  createGift() {
    const gift = writeGift(this.wineLockerModel);
    return this.press(["send gift", gift], () => sendGift(this, gift), giftNotSent);
  }

  acceptGift = (giftID: string) =>
    this.press(["accept gift", giftID], () => acceptGift(this, giftID));

  generateWinesArrayInWineGift = (giftWines?: GiftWine[] | null) =>
    (giftWines ?? []).reduce<GiftRow[]>(this.generateGiftWinesArray, []);
  generateGiftWinesArray = (rows: GiftRow[], wine: GiftWine): GiftRow[] => {
    const listed = this.rootStore.wineList?.wineListModel.winesList?.wines ?? [];
    const known = listed.find(({ wineID }) => wineID === wine.genomeWineID);
    return countBottle(rows, { ...wine, ...known }, ({ genomeWineID }) => genomeWineID);
  };

  // Helpers

  private get lockerID() {
    return this.wineLockerModel.wineLockerDetails?.lockerID;
  }

  /** A second press joins the running request, so that nothing is sent twice. */
  private readonly press = oneAtATimeForEach(
    (_button: unknown[], work: () => Promise<unknown>, words?: string) =>
      this.orShowError(work(), words),
    (button) => JSON.stringify(button),
  );

  /** Shows an error if the work fails, then rejects. */
  private async orShowError<Result>(work: Promise<Result>, words?: string) {
    const [failure, result] = await handle(work);
    if (!failure) return result;
    if (!showIfOutcomeUnknown(this.appMessages, failure)) {
      const title = ERROR_STRINGS.SORRY_SOMETHING_WENT_WRONG;
      this.appMessages.showError(title, words ?? failure.message, null, { okBtnText: "Okay" });
    }
    throw failure;
  }
}
