import { runInAction } from "mobx";
import ApiServices from "vornix/api/api-services";
import { Add, type Locker, type Lockers } from "vornix/api/types/wine-locker-types";
import { storageKeys } from "vornix/core/persistence/storage-keys";
import { Errors } from "vornix/foundation/error-texts";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { LatestRequest } from "vornix/foundation/guards/latest-request";
import { readJson } from "vornix/foundation/guards/read-json";
import { handle } from "vornix/foundation/handle";
import { NewestLoad } from "../newest-load";
import { responseOf } from "./locker-access";
import { forgetHistory } from "./locker-history";
import type { WineLocker } from "./wine-locker";

const lockersKey = storageKeys.LOCKERS_BY_OWNER;

/** Loads the guest's locker at the current restaurant, and a restaurant's public lockers. */
export class LockerFinder {
  private readonly lookups = new LatestRequest();
  private readonly detailLoads = new NewestLoad();
  private readonly publicLoads = new NewestLoad();

  constructor(private readonly store: WineLocker) {}

  /**
   * Loads the guest's locker at the current restaurant. The response is ignored if another guest
   * has signed in or another restaurant is chosen meanwhile.
   */
  async findHere() {
    const { store } = this;
    const model = store.wineLockerModel;
    const isNewest = this.lookups.start();
    const isSamePlace = store.watchPlace();
    model.wineLockerLoading = true;
    const [failure] = await handle(this.lookUp(isSamePlace));
    if (isNewest()) model.wineLockerLoading = false;
    if (failure && isSamePlace()) throw failure;
  }

  private async lookUp(isSamePlace: () => boolean) {
    const { store } = this;
    const restaurantNumber = store.currentRestaurant?.restaurantNumber;
    const isMember = store.rootStore.user.isLoggedIn && store.haveGuestDesignations();
    if (!restaurantNumber || !isMember) return;
    const { userID = "" } = await store.access.guest();
    const record = (await this.lockersOf(userID)) ?? {};
    const lockers = record.lockers ?? [];
    const here = lockers.find(({ locationID }) => locationID === restaurantNumber);
    if (here) await this.loadDetails(here.lockerID, isSamePlace);
    if (!isSamePlace()) return;
    // Set `wineLockersByOwner` last. While it is undefined, the screens load the lockers again.
    runInAction(() => {
      store.wineLockerModel.wineLockersByOwner = lockers.length ? record : undefined;
      if (lockers.length) store.wineLockerModel.hasLockerAtCurrentLocation = Boolean(here);
    });
  }

  async showLockersOf(userID: string) {
    const isSamePlace = this.store.watchPlace();
    const lockers = await this.lockersOf(userID);
    if (lockers && isSamePlace()) this.store.wineLockerModel.wineLockersByOwner = lockers;
  }

  private async lockersOf(userID: string): Promise<Lockers | null> {
    const { access, rootStore } = this.store;
    const stored = await rootStore.platformUtil.getFromLocalStorage(lockersKey);
    const kept = readJson(stored, areLockersOf(userID));
    if (kept) return kept;
    const lockers = await access.ask(
      (token) => ApiServices.WineLocker.getLockersByOwner(userID, token),
      Errors.GET_WINE_LOCKERS_BY_OWNER,
    );
    if (lockers) void ignoreFailure(this.keep(lockers));
    return lockers;
  }

  keep(lockers: Lockers) {
    const { platformUtil } = this.store.rootStore;
    return platformUtil.saveInLocalStorage(lockersKey, JSON.stringify(lockers));
  }

  async loadDetails(lockerID: number, isWanted: () => boolean) {
    if (!isWanted()) return;
    const details = this.store.access.ask(
      (token) => ApiServices.WineLocker.getWineLockerDetails(lockerID, token),
      Errors.GET_WINE_LOCKER_DETAILS_FAILED,
    );
    const load = this.detailLoads.run(details, (locker) => {
      if (locker && isWanted()) this.showDetails(locker);
    });
    const [failure] = await handle(load);
    if (failure && isWanted()) throw failure;
  }

  private showDetails(locker: Locker) {
    const model = this.store.wineLockerModel;
    const count = (status: string) =>
      (locker.lockerWines ?? []).filter(({ addStatus }) => addStatus === status).length;
    runInAction(() => {
      if (locker.lockerID !== model.wineLockerDetails?.lockerID) {
        model.resetGiftAWine();
        forgetHistory(model);
      }
      model.wineLockerDetails = {
        ...locker,
        pendingCount: count(Add.Pending),
        confirmedCount: count(Add.Confirmed),
      };
    });
  }

  findPublic(restaurantNumber: string | number) {
    const lockers = ApiServices.WineLocker.getLockersByLocation({
      visibility: "Public",
      locationID: restaurantNumber,
      populateWines: true,
    });
    return this.publicLoads.run(
      responseOf(lockers, Errors.GET_WINE_LOCKERS_BY_LOCATION),
      (found) => {
        if (found) this.store.wineLockerModel.wineLockersByLocation = found;
      },
    );
  }

  forgetPublic() {
    this.publicLoads.drop();
    this.store.wineLockerModel.wineLockersByLocation = undefined;
  }
}

/**
 * Returns a function that tells whether stored lockers can be the guest's. The phone may still hold
 * those of an earlier guest.
 */
const areLockersOf =
  (userID: string) =>
  (value: unknown): value is Lockers => {
    const { lockers } = value as Lockers;
    return (
      Array.isArray(lockers) &&
      lockers.every(
        ({ lockerOwners }) =>
          !lockerOwners || lockerOwners.some((owner) => String(owner.userID) === String(userID)),
      )
    );
  };
