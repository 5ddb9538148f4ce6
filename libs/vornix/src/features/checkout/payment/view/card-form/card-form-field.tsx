import { observer } from "mobx-react-lite";
import { type ReactNode, useState } from "react";
import type { CardField } from "vornix/core/account/card-errors";
import { usePayment } from "vornix/features/checkout/payment/use-payment";
import type { BoxProps } from "vornix/ui/elements/create-box";
import { useFieldState } from "vornix/ui/form/field-context";
import { FormControl, FormControlErrorMessage } from "vornix/ui/form/form-control";
import {
  FloatingLabelInput,
  type FloatingLabelInputProps,
} from "vornix/widgets/inputs/floating-label-input";
import { useScrollTarget } from "vornix/widgets/scrollers/scroll-targets";

/** What each part of the form is told. */
export interface CardFormPartProps {
  /** The guest wanted to go on: each field then says what it lacks. */
  isSubmitClicked: boolean;
}

interface FieldFrameProps extends CardFormPartProps, BoxProps {
  field: CardField;
  children: ReactNode;
}

/** A control of the form with the words for what is wrong with it. */
export const FieldFrame = observer(function FieldFrame(props: FieldFrameProps) {
  const { field, isSubmitClicked, children, ...box } = props;
  const error = usePayment().creditCardInfo.errors[field];
  return (
    <FormControl
      {...box}
      isInvalid={isSubmitClicked && Boolean(error)}
      ref={useScrollTarget(field)}
    >
      {children}
      <FormControlErrorMessage>{error}</FormControlErrorMessage>
    </FormControl>
  );
});

/** What has to be filled in is easier to see than what may be. */
export const lineColor = (value?: string | null, label = "") =>
  !value && label.endsWith("*") ? "role.muted" : "themeSectionSeparator";

/**
 * How all text fields of the form look and behave. A line turns red once the guest has left the field
 * with something wrong in it, or wants to go on without it.
 */
export function CardInput(props: FloatingLabelInputProps) {
  const { value, label, onChangeText, onInputBlur } = props;
  const [isTyping, setIsTyping] = useState(false);
  const { isInvalid: isNamed } = useFieldState({});
  const line = lineColor(value, label);
  const isWrong = !isTyping && (isNamed || Boolean(value));
  return (
    <FloatingLabelInput
      _invalid={{ borderColor: isWrong ? "role.error" : line }}
      aria-invalid={Boolean(isWrong && props.isInvalid)}
      autoCorrect={false}
      borderColor={line}
      returnKeyType="done"
      spellCheck={false}
      variant="underlined"
      {...props}
      onChangeText={(text) => {
        setIsTyping(true);
        onChangeText?.(text);
      }}
      onInputBlur={() => {
        setIsTyping(false);
        onInputBlur?.();
      }}
    />
  );
}
