import { runInAction } from "mobx";
import { ActiveInputField } from "vornix/core/account/active-input-field";
import type { Root } from "vornix/core/root";
import { readableText } from "vornix/core/user/attempt";
import { handle } from "vornix/foundation/handle";
import { editedField } from "./edited-fields";

/** Sends the change that the guest has confirmed. */
export async function saveChange({ platformUtil, user }: Root) {
  const { userProfileModel: model } = user;
  const { activeInputField: field } = model;
  if (field === null) return model.resetModals();
  const [failure] = await handle(editedField(field).save(user));
  runInAction(() => {
    model.setInputErrorMsg(failure && readableText(failure));
    if (!failure) {
      model.setModalProgress({ isEditing: false, isConfirming: false, isCompleted: true });
    }
  });
  // Analytics expects this spelling.
  const outcome = failure ? "faliure" : "success";
  platformUtil.dispatchEvent(
    "AnalyticsEvent",
    `change ${ActiveInputField[field]} | ${outcome}`,
    {},
  );
}
