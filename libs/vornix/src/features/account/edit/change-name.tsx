import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { removeSpecialCharactersFormName } from "vornix/foundation/names";
import { t } from "vornix/foundation/texts";
import { EditField } from "./edit-field";
import { EditForm } from "./edit-form";

interface ChangeNameProps {
  title: string;
  label: string;
  name: "updatedUserFirstName" | "userLastName";
  autoComplete: "given-name" | "family-name";
}

const ChangeName = observer(function ChangeName({ title, name, ...input }: ChangeNameProps) {
  const { userProfileModel: model } = useStore().user;
  const value = model[name];
  const error = model.errors[name];
  return (
    <EditForm canSave={!error} title={title}>
      <EditField
        autoCapitalize="words"
        autoFocus
        error={value !== "" && error}
        onChangeText={(text) => {
          model[name] = removeSpecialCharactersFormName(text).trimStart();
        }}
        onInputBlur={() => {
          model[name] = model[name].trimEnd();
        }}
        returnKeyType="done"
        value={value}
        {...input}
      />
    </EditForm>
  );
});

export const ChangeFirstName = () => (
  <ChangeName
    autoComplete="given-name"
    label="New First Name"
    name="updatedUserFirstName"
    title={t("text.myaccount.editfirstname.title", "Edit First Name")}
  />
);

export const ChangeLastName = () => (
  <ChangeName
    autoComplete="family-name"
    label="New Last Name"
    name="userLastName"
    title={t("text.myaccount.editlastname.title", "Edit Last Name")}
  />
);
