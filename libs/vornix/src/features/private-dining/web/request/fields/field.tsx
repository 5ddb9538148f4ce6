import type { ReactNode } from "react";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { FormControl } from "vornix/ui/form/form-control";
import type { RequestField } from "../../model/request-rules";
import { ErrorText } from "./error-text";
import { useFieldPlace } from "./use-field-place";

interface FieldProps {
  title: string;
  /** The name of a required field. The form can then scroll to it. */
  name?: RequestField;
  errorMessage?: string;
  /** Shown after the title. */
  note?: ReactNode;
  /** Shown after the error message. */
  hint?: ReactNode;
  children: ReactNode;
}

/** A form field with its title and error message. */
export const Field = ({ title, name, errorMessage = "", note, hint, children }: FieldProps) => (
  <FormControl isInvalid={Boolean(errorMessage)} ref={useFieldPlace(name)} width="100%">
    <HStack alignItems="center" mb={2} minH="22px">
      <Text variant="pd_request_eventDetails_InputTitle">{title}</Text>
      {name ? (
        <Text aria-hidden color="pdFormAsteriskColor">
          *
        </Text>
      ) : null}
      {note}
    </HStack>
    {children}
    <ErrorText errorMessage={errorMessage} />
    {hint}
  </FormControl>
);
