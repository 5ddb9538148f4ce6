import { observer } from "mobx-react-lite";
import { useCheckout } from "vornix/features/checkout/use-checkout";
import { t } from "vornix/foundation/texts";
import { ContactField } from "./contact-field";

/** The field for the guest's phone number. */
export const ShowPhoneNo = observer(function ShowPhoneNo() {
  const { contactInfoModel: contact } = useCheckout();
  return (
    <ContactField
      autoComplete="tel"
      showsError={contact.showFormError || contact.showPhoneErrorForExternalDelivery}
      isValid={contact.isPhoneValid}
      keyboardType="phone-pad"
      label={t("ghosttext.phone")}
      name="phoneNumber"
      onChangeText={(text) => {
        contact.phoneNumber = text;
      }}
      textContentType="telephoneNumber"
    />
  );
});
