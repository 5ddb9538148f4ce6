import { observer } from "mobx-react-lite";
import { useState } from "react";
import { useStore } from "vornix/core/use-store";
import { FormControl, FormControlErrorMessage } from "vornix/ui/form/form-control";
import type { TextFieldProps } from "vornix/ui/form/text-field";
import { InputWithPlaceholder } from "vornix/widgets/inputs/input-with-placeholder";
import { useDineInOrder } from "../use-dine-in-order";

interface ContactFieldProps extends TextFieldProps {
  name: "fName" | "lName" | "phoneNumber" | "emailId";
  isValid: boolean;
  /** Cleans the typed text before it is stored. */
  clean?: (typed: string) => string;
}

/**
 * A field of the contact. Its error shows once the guest has changed the field, or has pressed OK
 * in the "Missing Details" dialog.
 */
export const ContactField = observer(function ContactField(props: ContactFieldProps) {
  const { name, isValid, clean, ...input } = props;
  const { contactInfoModel: contact, submitCount } = useDineInOrder();
  const { isLoggedIn } = useStore().user;
  const [isChanged, setIsChanged] = useState(false);
  const showsError = isChanged || submitCount > 0;
  return (
    <FormControl isInvalid={showsError && !isValid}>
      <InputWithPlaceholder
        isDisabled={isLoggedIn && isValid && !isChanged}
        value={contact[name] ?? ""}
        {...input}
        onChangeText={(typed) => {
          setIsChanged(true);
          contact[name] = clean ? clean(typed) : typed;
        }}
      />
      <FormControlErrorMessage>{contact.errors[name]}</FormControlErrorMessage>
    </FormControl>
  );
});
