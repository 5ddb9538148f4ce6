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
  /** The error below the field. Pass it only when it should be shown. */
  error?: string | false;
  onClear?: () => void;
  /** Shown before the button that clears the field. */
  moreButtons?: ReactNode;
}

/** A text field of the account's forms. */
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
