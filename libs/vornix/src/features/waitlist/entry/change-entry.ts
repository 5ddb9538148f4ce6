import { runInAction } from "mobx";
import ApiServices from "vornix/api/api-services";
import { Errors } from "vornix/foundation/error-texts";
import { handle } from "vornix/foundation/handle";
import type { JoinWaitlist } from "../join-waitlist";
import { prepareLeftMessage, showFailure } from "./dialogs";
import { waitText } from "./join";
import { hideWaitTimeKey } from "./stored-entry";

export async function changePartySize(store: JoinWaitlist, partySize: number) {
  const { joinWaitlistModel: model, analyticsModel } = store;
  const { waitListId } = model;
  if (!waitListId) return;
  const { firstName, lastName, phoneNumber, email } = model.hiddenContact ?? model;
  const request = { waitListId, partySize, firstName, lastName, phoneNumber, email };
  model.setIsCTALoading(true);
  const [failure, entry] = await handle(ApiServices.Waitlist.editWailist(request));
  model.setIsCTALoading(false);
  if (model.waitListId !== waitListId) return;
  if (!entry) {
    showFailure(store, failure, Errors.UPDATE_PARTY_SIZE);
    return;
  }
  store.entryReload.drop();
  runInAction(() => {
    model.partySize = entry.waitListDetail?.partySize;
    model.waitListPositionValue = entry.waitListDetail?.waitListPositionValue;
    model.isEditWLConfirmation = true;
  });
  analyticsModel.dispatchWaitlistPartyUpdate(waitText(model), String(partySize), waitListId);
}

/** Takes the guest out of the line. */
export async function leave(store: JoinWaitlist) {
  const { joinWaitlistModel: model, rootStore, restDetURL } = store;
  const { waitListId } = model;
  if (!waitListId) return;
  const showLeftMessage = prepareLeftMessage(rootStore, () =>
    store.showCancelWaitlistSuccessMessage(restDetURL),
  );
  await rootStore.platformUtil.removeFromLocalStorage(hideWaitTimeKey);
  const [failure, hasLeft] = await handle(
    ApiServices.Waitlist.deleteWaitlistDetails({ waitListId }),
  );
  if (failure) {
    showFailure(store, failure, Errors.DELETE_WEBAHEAD);
  } else if (hasLeft) {
    await store.resetAndClearLocalStorageWLValues();
    rootStore.platformUtil.dispatchEvent("AnalyticsEvent", "waitlistCancel", {});
    showLeftMessage();
  } else {
    await store.getWaitlist();
  }
}
