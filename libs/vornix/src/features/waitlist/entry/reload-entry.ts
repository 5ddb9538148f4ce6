import { runInAction } from "mobx";
import ApiServices from "vornix/api/api-services";
import { firstErrorOf } from "vornix/api/errors/first-error";
import type { WaitlistEntry } from "vornix/api/types/waitlist-types";
import { Errors } from "vornix/foundation/error-texts";
import { LatestRequest } from "vornix/foundation/guards/latest-request";
import { sharedRun } from "vornix/foundation/guards/shared-run";
import { handle } from "vornix/foundation/handle";
import type { JoinWaitlist } from "../join-waitlist";
import { offerToJoinAgain, showText } from "./dialogs";
import { EntryChange } from "./entry-change";
import { type EntryOwner, type Promotion, readExpiry, readOwner } from "./stored-entry";

/** Reloads the guest's entry, and deletes it if it has ended. */
export class EntryReload {
  private readonly requests = new LatestRequest();
  private readonly run = sharedRun(() => this.load());
  /** False for reloads in the background, which show no errors. */
  private isWatched = false;
  private readonly change: EntryChange;

  constructor(private readonly store: JoinWaitlist) {
    this.change = new EntryChange(store);
  }

  start() {
    this.change.giveUp();
    this.isWatched = true;
    return this.run();
  }

  /** Reloads the entry. What the guest enters meanwhile stays in the form. */
  startForChange() {
    this.change.begin();
    this.isWatched = true;
    return this.run();
  }

  startInBackground() {
    if (!this.run.isRunning()) this.isWatched = false;
    return this.run();
  }

  /** Ignores the pending responses. Call this when the entry has changed. */
  drop() {
    this.change.end();
    this.requests.start();
    this.run.forget();
  }

  private async load() {
    const { store } = this;
    const isCurrent = this.requests.start();
    const waitListId = await store.loadAndGetWaitlistId();
    const promotion = await store.loadWineWhileYouWaitInfo();
    const expiry = await readExpiry(store.rootStore.platformUtil);
    const owner = await readOwner(store.rootStore.platformUtil);
    if (!waitListId || !isCurrent()) return;
    if (expiry < Date.now()) return store.resetAndClearLocalStorageWLValues();

    const [failure, entry] = await handle(ApiServices.Waitlist.getWaitlistDetails({ waitListId }));
    if (!isCurrent()) return;
    if (entry) this.show(entry, waitListId, promotion, owner);
    else await this.explain(failure);
  }

  private show(
    entry: WaitlistEntry,
    waitListId: string,
    promotion: Promotion | undefined,
    owner: EntryOwner,
  ) {
    const { joinWaitlistModel: model } = this.store;
    runInAction(() => {
      model.waitListId = waitListId;
      model.wineWhileYouWaitInfo = promotion;
      const isHidden = owner === "other account";
      model.hiddenContact = isHidden ? entry.userDetail : undefined;
      this.change.show(isHidden ? { ...entry, userDetail: undefined } : entry);
      // A sign-out then removes the contact data from the stored form.
      if (owner === "account") model.isOfAccount = true;
    });
    if (this.isWatched) this.report(entry);
  }

  private async explain(failure: unknown) {
    const { store, isWatched } = this;
    const isOver = !failure || isAboutEntry(failure);
    if (isOver) await store.resetAndClearLocalStorageWLValues();
    if (!failure || !isWatched || store.fromLocationSearch) return;
    if (isOver) offerToJoinAgain(store, failure);
    else showText(store, failure, Errors.GET_WAIT_TIME.message);
  }

  private report({ restaurantDetail, waitListDetail }: WaitlistEntry) {
    const { analyticsModel } = this.store;
    analyticsModel.setRestaurantDetailData(restaurantDetail);
    analyticsModel.setWaitListData({
      numberOfGuests: String(waitListDetail?.partySize ?? ""),
      waitTime: String(waitListDetail?.exactWaitTime ?? ""),
    });
  }
}

/**
 * Returns true if the error is about the entry itself. After a server error or a lost connection,
 * the entry must stay.
 */
function isAboutEntry(failure: unknown) {
  const { code, message, statusCode } = firstErrorOf(failure);
  const status = Number.parseInt(statusCode ?? "", 10);
  return (
    Boolean(code || message) &&
    message !== "Network failure" &&
    code !== "ERROR_REQUEST_FAILED_OR_TIMED_OUT" &&
    status !== 401 &&
    !(status >= 500)
  );
}
