/*
 * Renders a form control's error message in red, or nothing at all when the message is empty.
 */
import { Text } from "vornix/ui/elements/text";
import { FormControlErrorMessage } from "vornix/ui/form/form-control";

export const ErrorText = ({ errorMessage }: { errorMessage: string }) =>
  errorMessage ? (
    <FormControlErrorMessage>
      <Text color="#D30000" fontSize={12} lineHeight={18}>
        {errorMessage}
      </Text>
    </FormControlErrorMessage>
  ) : null;
