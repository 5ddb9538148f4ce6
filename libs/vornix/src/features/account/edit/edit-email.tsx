import { observer } from "mobx-react-lite";
import { useState } from "react";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { TwoRadioButtons } from "vornix/widgets/dates/two-radio-buttons";
import { EditField } from "./edit-field";
import { EditForm } from "./edit-form";

interface EmailFieldProps {
  label: string;
  name: "newUserEmailAddress" | "confirmNewUserEmailAddress";
  autoFocus?: boolean;
}

const EmailField = observer(function EmailField({ name, ...input }: EmailFieldProps) {
  const { userProfileModel: model } = useStore().user;
  const [isTouched, setIsTouched] = useState(false);
  return (
    <EditField
      autoCapitalize="none"
      autoComplete="email"
      error={isTouched && model.errors[name]}
      keyboardType="email-address"
      onChangeText={(text) => {
        setIsTouched(true);
        model[name] = text.trim();
      }}
      onClear={() => {
        model[name] = "";
      }}
      returnKeyType="go"
      selectTextOnFocus
      value={model[name]}
      {...input}
    />
  );
});

/** The form for a new e-mail address, which the guest types twice. */
export const EditEmail = observer(function EditEmail({ heading }: { heading: string }) {
  const { userProfileModel: model } = useStore().user;
  const { errors, subscrpTransferStatus: wantsToUpdate } = model;
  const choose = (toUpdate: boolean) => () => {
    model.subscrpTransferStatus = toUpdate;
  };
  return (
    <EditForm
      canSave={!errors.newUserEmailAddress && !errors.confirmNewUserEmailAddress}
      title={heading}
    >
      <EmailField autoFocus label="New Email Address*" name="newUserEmailAddress" />
      <EmailField label="Confirm New Email Address*" name="confirmNewUserEmailAddress" />
      <Box role="radiogroup">
        <TwoRadioButtons
          firstName={t(
            "myAccount_existingEmailPreferenceText",
            "Keep my existing email preferences.",
          )}
          firstOnPress={choose(false)}
          firstValue={!wantsToUpdate}
          isSecondOnNextLine
          secondName={t(
            "myAccount_updateEmailPreferenceText",
            "I want to update my email preferences.",
          )}
          secondOnPress={choose(true)}
          secondValue={wantsToUpdate}
        />
      </Box>
    </EditForm>
  );
});
