/*
 * Asks a guest with a new account for a birthday. The read-only field opens a calendar, as a sheet
 * in narrow windows and as a dialog in others. The chosen day goes into the sign-up form in the
 * store, where the page's submit action picks it up, so choosing a day sends nothing by itself.
 */
import { observer } from "mobx-react-lite";
import moment from "moment";
import { useState } from "react";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { ModalWrapper } from "vornix/widgets/dialogs/modal-wrapper";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { FloatingLabelInput } from "vornix/widgets/inputs/floating-label-input";
import { ActionSheetViewHeader } from "vornix/widgets/sheets/action-sheet-view-header";
import { ActionSheetWrapper } from "vornix/widgets/sheets/action-sheet-wrapper";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { ChangeBirthday } from "../edit/change-birthday";
import { MutedText } from "../muted-text";

const label = "Date of Birth";

export const AdditionalDetails = () => (
  <VStack space={2}>
    <Text accessibilityRole="header" variant="ca_confirmationView_details_heading">
      {t("text.createAccount.confirmation.additionalDetails", "Additional Details")}
    </Text>
    <BirthdayField />
  </VStack>
);

/** A field that opens a calendar for the guest's birthday. */
export const BirthdayField = observer(function BirthdayField() {
  const { signUpModel: form } = useStore().user;
  // Only a press on the field sets this to true, since the input is read-only and takes no typing.
  const [isChoosing, setIsChoosing] = useState(false);
  const isNarrow = useIsNarrow();
  const close = () => setIsChoosing(false);
  // One element serves both the sheet and the dialog, so a birthday is stored in the same way in
  // either. Only one of the two is rendered at a time.
  const birthdays = (
    <ChangeBirthday
      isFromCreateAccountConfirmation
      overrideOnSave={(birthday) => {
        // A value here also enables the SUBMIT button, because `canSubmit` in `useNewAccount`
        // checks it. Closing the calendar without saving skips this line and keeps the earlier
        // day.
        form.dob = birthday;
        close();
      }}
    />
  );
  // The field can show a `Date` as well as text, since moment applies the input pattern only to
  // strings: `new Date(1990, 6, 4)` appears as 07/04/1990. An empty birthday is caught before
  // that, because moment would format it as "Invalid date".
  return (
    <VStack space={2}>
      <FloatingLabelInput
        borderColor="role.muted"
        InputRightElement={
          <BrandIcon alt="" height={20} iconName="calendar-today-black" width={20} />
        }
        isReadOnly
        label={label}
        onPressIn={() => setIsChoosing(true)}
        value={form.dob ? moment(form.dob, "MM/DD/YYYY").format("MM/DD/YYYY") : ""}
        variant="underlined"
      />
      <MutedText
        data={t(
          "text.createAccount.confirmation.dob_surprise_special_day",
          "So we can give you a surprise on your special day",
        )}
      />
      {isNarrow ? (
        <ActionSheetWrapper
          contentProps={{ p: 0 }}
          isOpen={isChoosing}
          onClose={close}
          renderContent={
            <ScrollView contentContainerStyle={{ paddingTop: 16 }}>{birthdays}</ScrollView>
          }
          title={
            <ActionSheetViewHeader onClose={close} textVariant="sheetTitle" titleText={label} />
          }
        />
      ) : (
        <ModalWrapper header={label} isOpen={isChoosing} onClose={close} showDivider>
          {birthdays}
        </ModalWrapper>
      )}
    </VStack>
  );
});
