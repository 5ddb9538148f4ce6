import { reaction, runInAction } from "mobx";
import type { LockerWine, WineGift } from "vornix/api/types/wine-locker-types";
import { Base, type Store } from "vornix/core/base";
import type { Messages } from "vornix/core/messages/messages";
import { tellIfUnknown } from "vornix/core/messages/tell-if-unknown";
import { storageKeys } from "vornix/core/persistence/storage-keys";
import type { Root } from "vornix/core/root";
import { ERROR_STRINGS, Errors } from "vornix/foundation/error-texts";
import { oneAtATimeForEach } from "vornix/foundation/guards/one-at-a-time-for-each";
import { handle } from "vornix/foundation/handle";
import { countBottles } from "./count-bottles";
import { addKeyholder, removeKeyholder, replaceKeyholder, writeInvitation } from "./keyholders";
import { LockerAccess } from "./locker-access";
import { LockerFinder } from "./locker-finder";
import { forgetHistory, loadHistory } from "./locker-history";
import {
  acceptGift,
  type RequestedWine,
  requestVisibility,
  requestWine,
  type WineRequest,
} from "./locker-requests";
import { sendGift, writeGift } from "./send-gift";
import { whenReplaced } from "./when-replaced";
import { type ChosenWine, WineLockerModel } from "./wine-locker-model";

declare module "vornix/core/page-stores" {
  interface PageStores {
    wineLocker: WineLocker;
  }
}

const firstVisitKey = storageKeys.WINE_LOCKER_FIRST_VISIT;
const memberships = ["WineLockerHolder", "KeyHolder"];
const giftNotSent = "Your request to send a gift was not completed. Please try again.";

/**
 * The bottles that a guest keeps at a restaurant: who holds a key to them, what became of them, and
 * gifts of wine. Whatever the service refuses is shown to the guest, and then rejects.
 */
export class WineLocker extends Base implements Store {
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

  // The guest, and where they are

  get currentRestaurant() {
    return this.rootStore.menuList?.orderSettingsModel.currentRestaurant;
  }

  /** Answers later whether the guest and the restaurant are still the same. */
  watchPlace() {
    const { user } = this.rootStore;
    const place = () => `${this.currentRestaurant?.restaurantNumber} ${user.userProfile?.userId}`;
    const before = place();
    return () => place() === before;
  }

  /** Anything but nothing for a guest who has a locker or holds a key to one. */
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

  // Lockers

  getCurrentUserCurrentLocationWineLockers = () => this.orTell(this.lockers.findHere());
  getLockersByLocation = (restaurantNumber: string | number) =>
    this.orTell(this.lockers.findPublic(restaurantNumber));

  /** The guest's locker here, for all that is done with it. */
  get ownLocker() {
    const locker = this.wineLockerModel.wineLockerDetails;
    if (!locker) throw Errors.GET_WINE_LOCKER_DETAILS_FAILED;
    return locker;
  }

  /** Asks for wine; the restaurant then gets in touch with the guest. */
  addWineToLocker = (request: WineRequest, wine: RequestedWine) =>
    this.press(["add wine", request], () => requestWine(this, request, wine));
  /** Only asks for the change, which the restaurant makes later. */
  changeLockerVisibility = () =>
    this.press(["change visibility", this.lockerID], () => requestVisibility(this));
  /** Never rejects: its screens open without a history, too. */
  getWineLockerHistory = async () => {
    await handle(this.press(["history", this.lockerID], () => loadHistory(this)));
  };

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

  /** The wines of a gift, each with what the restaurant's wine list knows of it. */
  generateWinesArrayInWineGift(giftWines?: WineGift["giftWines"] | null) {
    const listed = this.rootStore.wineList?.wineListModel.winesList?.wines ?? [];
    return countBottles(giftWines ?? [], ({ genomeWineID }) => genomeWineID).map((row) => ({
      ...row,
      ...listed.find(({ wineID }) => wineID === row.genomeWineID),
    }));
  }

  // How all this is done

  private get lockerID() {
    return this.wineLockerModel.wineLockerDetails?.lockerID;
  }

  /** A second press joins the first one's work, so that nothing is asked for or sent twice. */
  private readonly press = oneAtATimeForEach(
    (_button: unknown[], work: () => Promise<unknown>, words?: string) =>
      this.orTell(work(), words),
    (button) => JSON.stringify(button),
  );

  /** Shows a failure to the guest before the caller gets it. */
  private async orTell<Result>(work: Promise<Result>, words?: string) {
    const [failure, result] = await handle(work);
    if (!failure) return result;
    if (!tellIfUnknown(this.appMessages, failure)) {
      const title = ERROR_STRINGS.SORRY_SOMETHING_WENT_WRONG;
      this.appMessages.showError(title, words ?? failure.message, null, { okBtnText: "Okay" });
    }
    throw failure;
  }
}
