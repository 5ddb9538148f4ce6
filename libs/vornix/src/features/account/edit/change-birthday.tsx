import { observer } from "mobx-react-lite";
import { useLayoutEffect } from "react";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { Center } from "vornix/ui/elements/center";
import { VStack } from "vornix/ui/elements/stack";
import { DatePickerComponent } from "vornix/widgets/dates/date-picker-component";
import { PasswordFooterText } from "../password-footer-text";
import { EditForm } from "./edit-form";
import { SaveButton } from "./save-button";

interface ChangeBirthdayProps {
  /** Called with the chosen day, instead of saving it in the profile. */
  overrideOnSave?: (birthday: Date) => void;
  /** Renders the form without `EditForm`, for the sheet or dialog of `BirthdayField`. */
  isFromCreateAccountConfirmation?: boolean;
}

export const ChangeBirthday = observer(function ChangeBirthday(props: ChangeBirthdayProps) {
  const { overrideOnSave, isFromCreateAccountConfirmation } = props;
  const { scheduledDOB: birthday } = useStore().user.userProfileModel;
  const save = overrideOnSave && (() => birthday && overrideOnSave(birthday));
  if (isFromCreateAccountConfirmation) {
    return <BirthdayInSheet canSave={birthday !== null} onSave={() => save?.()} />;
  }
  return (
    <EditForm
      canSave={birthday !== null}
      onSave={save}
      title={t("text.myaccount.changebirthday.title", "Add Birthday")}
    >
      <Birthdays />
    </EditForm>
  );
});

function BirthdayInSheet({ canSave, onSave }: { canSave: boolean; onSave: () => void }) {
  const { userProfileModel: model } = useStore().user;
  useLayoutEffect(() => model.resetValues(), [model]);
  return (
    <VStack space={4}>
      <VStack px={4} space={4}>
        <Birthdays />
        <PasswordFooterText />
      </VStack>
      <SaveButton isDisabled={!canSave} onPress={onSave} />
    </VStack>
  );
}

const Birthdays = observer(function Birthdays() {
  const { userProfileModel: model } = useStore().user;
  return (
    <Center>
      <DatePickerComponent
        initialValue={model.scheduledDOB ?? undefined}
        isDob
        isModal={false}
        setValue={(day) => model.setScheduledDOB(day)}
        showYear
        textKeys="my_account_cta_calendar"
      />
    </Center>
  );
});
