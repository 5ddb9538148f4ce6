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

export interface CardFormPartProps {
  /** If true, invalid fields show their errors. */
  isSubmitClicked: boolean;
}

interface FieldFrameProps extends CardFormPartProps, BoxProps {
  field: CardField;
  children: ReactNode;
}

/** Shows a field of the card form with its error. */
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

/** Empty required fields, whose label ends in "*", have their own line colour. */
export const lineColor = (value?: string | null, label = "") =>
  !value && label.endsWith("*") ? "role.muted" : "themeSectionSeparator";

/** A text field of the card form. Its line doesn't turn red while the guest is typing. */
export function CardInput(props: FloatingLabelInputProps) {
  const { value, label, onChangeText, onInputBlur } = props;
  const [isTyping, setIsTyping] = useState(false);
  const { isInvalid: showsError } = useFieldState({});
  const line = lineColor(value, label);
  const isWrong = !isTyping && (showsError || Boolean(value));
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
