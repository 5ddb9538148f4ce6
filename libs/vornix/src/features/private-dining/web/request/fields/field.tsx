import type { ReactNode } from "react";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { FormControl } from "vornix/ui/form/form-control";
import type { RequestField } from "../../model/request-rules";
import { ErrorText } from "./error-text";
import { useFieldPlace } from "./use-field-place";

interface FieldProps {
  title: string;
  /** For a field that has to be right before the guest can go on. */
  name?: RequestField;
  errorMessage?: string;
  /** Follows the title. */
  note?: ReactNode;
  /** Follows what is wrong. */
  hint?: ReactNode;
  children: ReactNode;
}

/** A control of the request under its title, with what is wrong with it. */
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
