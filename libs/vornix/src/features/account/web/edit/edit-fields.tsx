import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { ActiveInputField } from "vornix/core/account/active-input-field";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { ChangeBirthday } from "../../edit/change-birthday";
import { ChangeMobileNumber } from "../../edit/change-mobile-number";
import { ChangeFirstName, ChangeLastName } from "../../edit/change-name";
import { ChangePassword } from "../../edit/change-password";
import { EditEmail } from "../../edit/edit-email";
import { AccountFrame } from "../account-frame";

const { FIRST_NAME, LAST_NAME, MOBILE_NUMBER, EMAIL, PASSWORD, DOB } = ActiveInputField;

interface FieldForm {
  field: ActiveInputField;
  sheetTitle: string;
  modalTitle?: string;
  form: ReactNode;
}

const forms = (): FieldForm[] => [
  { field: FIRST_NAME, sheetTitle: "Edit First Name", form: <ChangeFirstName /> },
  { field: LAST_NAME, sheetTitle: "Edit Last Name", form: <ChangeLastName /> },
  {
    field: MOBILE_NUMBER,
    sheetTitle: "Edit Mobile",
    modalTitle: "Edit Mobile Number",
    form: <ChangeMobileNumber />,
  },
  {
    field: PASSWORD,
    sheetTitle: "Edit Password",
    modalTitle: "Change Password",
    form: <ChangePassword />,
  },
  { field: EMAIL, sheetTitle: "Edit Email", form: <EditEmail heading="Edit Email" /> },
  {
    field: DOB,
    sheetTitle: t("text.myaccount.changebirthday.title", "Add Birthday"),
    form: <ChangeBirthday />,
  },
];

/** The forms for the profile's fields. Only that of the edited field is open. */
export const EditFields = observer(function EditFields() {
  const isNarrow = useIsNarrow();
  const { user } = useStore();
  const { activeInputField, modalProgress } = user.userProfileModel;
  return forms().map(({ field, sheetTitle, modalTitle = sheetTitle, form }) => (
    <AccountFrame
      bodyColor="editProfile_modalBodyBackgroundColor"
      headerColor="editProfile_modalHeaderBackgroundColor"
      isOpen={activeInputField === field && modalProgress.isEditing}
      key={field}
      onClose={() => user.userProfileModel.resetModals()}
      title={isNarrow ? sheetTitle : modalTitle}
    >
      {form}
    </AccountFrame>
  ));
});
