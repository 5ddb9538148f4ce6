import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { EditField } from "./edit-field";
import { EditForm } from "./edit-form";

export const ChangeMobileNumber = observer(function ChangeMobileNumber() {
  const { userProfileModel: model } = useStore().user;
  const { updatedUserMobileNumber: number } = model;
  const error = model.errors.updatedUserMobileNumber;
  return (
    <EditForm canSave={!error} title={t("text.myaccount.editmobile.title", "Change Mobile Number")}>
      <EditField
        autoComplete="tel"
        autoFocus
        error={number !== "" && error}
        keyboardType="phone-pad"
        label="New Mobile Number"
        onChangeText={(text) => {
          model.updatedUserMobileNumber = text;
        }}
        returnKeyType="done"
        value={number}
      />
    </EditForm>
  );
});
