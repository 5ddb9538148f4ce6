import { runInAction } from "mobx";
import ApiServices from "vornix/api/api-services";
import type { WaitlistEntry } from "vornix/api/types/waitlist-types";
import { readAccount } from "vornix/core/persistence/account-record";
import { storageKeys } from "vornix/core/persistence/storage-keys";
import { Errors } from "vornix/foundation/error-texts";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { handle } from "vornix/foundation/handle";
import { t } from "vornix/foundation/texts";
import type { JoinWaitlist } from "../join-waitlist";
import type { JoinWaitlistModel } from "../join-waitlist-model";
import { showFailure } from "./dialogs";
import { hideWaitTimeKey, saveRecord } from "./stored-entry";

/**
 * Puts the guest into the line, unless they are in one already. On failure, rejects with the text
 * of the error dialog.
 */
export async function join(store: JoinWaitlist) {
  const { joinWaitlistModel: model } = store;
  await store.loadAndSetWaitlistId();
  if (!model.waitListId) await send(store);
  model.setJoinWaitlistFormSubmitCount(0);
  if (!store.isApp) store.redirectToWaitlistConfirmation();
}

async function send(store: JoinWaitlist) {
  const { joinWaitlistModel: model } = store;
  const request = joinRequest(store);
  model.setIsCTALoading(true);
  const account = await readAccount(store.rootStore.platformUtil);
  const [failure, entry] = await handle(ApiServices.Waitlist.createWaitlistUser(request));
  const { waitListId, visitId } = entry?.waitListDetail ?? {};
  const hasJoined = Boolean(waitListId || visitId);
  if (entry && hasJoined) await keep(store, entry, request.partySize, account);
  model.setIsCTALoading(false);
  if (!hasJoined) throw showFailure(store, failure, Errors.CREATE_WAITLIST, linkAdvice());
}

/**
 * Returns the advice to open the texted link. If the guest has joined on another device, or the
 * response was lost, only that link opens the entry.
 */
const linkAdvice = () =>
  t(
    "text.joinwaitlist.already_joined",
    "If you have already joined, open the link in our text message to check in or to leave the line, or ask the host.",
  );

function joinRequest({ joinWaitlistModel: model, rootStore }: JoinWaitlist) {
  const { firstName, lastName, email, phoneNumber, partySize = 0, eclubOptin } = model;
  return {
    firstName,
    lastName,
    email,
    phoneNumber,
    partySize,
    eclubOptin,
    restaurantNum: model.restaurantDetail?.restaurantNumber ?? "",
    signUpSource: rootStore.common.appAttributes?.configs.webAheadSignUpSource,
  };
}

async function keep(
  store: JoinWaitlist,
  entry: WaitlistEntry,
  partySize: number,
  account?: string | null,
) {
  const { joinWaitlistModel: model, rootStore, analyticsModel } = store;
  const { waitListId = "", visitId = "" } = entry.waitListDetail ?? {};
  store.entryReload.drop();
  runInAction(() => {
    model.setWaitlistDetails(entry);
    model.visitId = visitId;
    model.waitListId = waitListId;
    model.isEditWLConfirmation = false;
  });
  // The guest is in the line, even if storing this data fails.
  const { platformUtil } = rootStore;
  await ignoreFailure(saveRecord(platformUtil, storageKeys.VISIT_ID, visitId || undefined));
  await ignoreFailure(saveRecord(platformUtil, storageKeys.WAITLIST_ACCOUNT, account ?? undefined));
  await ignoreFailure(saveRecord(platformUtil, storageKeys.JOIN_WAITLIST_TIMESTAMP, Date.now()));
  await ignoreFailure(platformUtil.removeFromLocalStorage(hideWaitTimeKey));
  void ignoreFailure(storeEntry(store));
  analyticsModel.dispatchWaitlistComplete(
    waitText(model),
    String(partySize),
    waitListId,
    String(model.restaurantDetail?.restaurantNumber),
  );
}

/** Returns the estimated wait, such as "15 - 25 minutes". */
export function waitText({ estimatedWaitTime }: JoinWaitlistModel) {
  return `${estimatedWaitTime.lowQuote} - ${estimatedWaitTime.highQuote} minutes`;
}

/** Stores the entry's id, and some data of its restaurant. */
export async function storeEntry(store: JoinWaitlist) {
  const { joinWaitlistModel: model, rootStore } = store;
  const { platformUtil } = rootStore;
  const { waitListId, restaurantDetail, currentWaitlistRestNum } = model;
  const isCurrent = String(restaurantDetail?.restaurantNumber) === String(currentWaitlistRestNum);
  const isPromoting = restaurantDetail?.promoInfo?.enableWebaheadPromo;
  if (!model.waitListTimeDetails && isPromoting && isCurrent) {
    await store.getWaitTime(currentWaitlistRestNum);
    if (model.waitListId !== waitListId) return;
  }
  await saveRecord(platformUtil, storageKeys.ORDER_AHEAD_ENABLED, model.isOrderAheadEnabled);
  await platformUtil.saveInLocalStorage(storageKeys.WAITLIST_ID, waitListId);
  const promotion = model.restaurantDetail?.promoInfo;
  await saveRecord(platformUtil, storageKeys.WINE_WHILE_YOU_WAIT_INFO, promotion);
}
