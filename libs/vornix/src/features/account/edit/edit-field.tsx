import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { FormControl, FormControlErrorMessage } from "vornix/ui/form/form-control";
import type { StyleRecord } from "vornix/ui/style/style-types";
import { useToken } from "vornix/ui/style/use-token";
import {
  FloatingLabelInput,
  type FloatingLabelInputProps,
} from "vornix/widgets/inputs/floating-label-input";
import { ClearFieldButton } from "../field-button";

interface EditFieldProps extends FloatingLabelInputProps {
  label: string;
  value: string;
  onChangeText: (text: string) => void;
  /** What is wrong with the text, once it is time to say so. */
  error?: string | false;
  onClear?: () => void;
  /** Stand before the button that empties the field. */
  moreButtons?: ReactNode;
}

/** A line of the account's forms. */
export const EditField = observer(function EditField(props: EditFieldProps) {
  const { error, onClear, moreButtons, ...input } = props;
  const { label, onChangeText } = props;
  const font = useToken<StyleRecord>("components.Input.variants", "myAccountInputForm");
  return (
    <FormControl isInvalid={Boolean(error)}>
      <FloatingLabelInput
        {...(font as FloatingLabelInputProps)}
        autoCorrect={false}
        borderColor="role.muted"
        InputRightElement={
          <>
            {moreButtons}
            {props.value !== "" && (
              <ClearFieldButton field={label} onPress={onClear ?? (() => onChangeText(""))} />
            )}
          </>
        }
        isRequired
        variant="underlined"
        {...input}
      />
      <FormControlErrorMessage>{error || ""}</FormControlErrorMessage>
    </FormControl>
  );
});
