import { runInAction } from "mobx";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Input } from "vornix/ui/form/input";
import { useScrollTarget } from "vornix/widgets/scrollers/scroll-targets";
import { FieldError } from "../field-error";
import { question } from "../text-styles";

type Numbers<Name extends string> = Record<Name, number | null> & {
  errors: Partial<Record<Name, string>>;
};

interface InputSpinnerProps<Name extends string> {
  model: Numbers<Name>;
  /** The model's member that holds the number. */
  name: Name;
  label: string;
  required?: boolean;
  isSubmitted?: boolean;
  isValid?: boolean;
  isInvalid?: boolean;
  /** The error text if the model has none. */
  feedbackText?: string;
}

const most = 999;

/** A field for a number from 1 to 999, with buttons to increase and decrease it. */
export const InputSpinner = observer(function InputSpinner<Name extends string>(
  props: InputSpinnerProps<Name>,
) {
  const { model, name, label, required, isSubmitted, isValid = true, isInvalid } = props;
  const [isTouched, setIsTouched] = useState(false);
  const number = model[name] ?? 0;
  const set = (next: number | null) =>
    runInAction(() => {
      Object.assign(model, { [name]: next });
    });

  function type(text: string) {
    const typed = Number.parseInt(text, 10);
    if (!text) set(null);
    else if (typed >= 1 && typed <= most) set(typed);
  }
  const error = model.errors[name];
  const isWrong = Boolean(error) || !isValid || isInvalid;
  return (
    <VStack ref={useScrollTarget(name)} space={1}>
      <HStack alignItems="center" justifyContent="space-between" space={3}>
        <Text {...question}>
          {label}
          {required && <Text color="role.error">{" *"}</Text>}
        </Text>
        <HStack alignItems="center" mr="-15px">
          <Step
            isDisabled={number <= 1}
            label="-"
            name={`decrease ${label}`}
            onPress={() => set(number - 1)}
          />
          <Input
            accessibilityLabel={label}
            bg="checkoutCardsBg"
            height="40px"
            keyboardType="number-pad"
            maxLength={4}
            onBlur={() => setIsTouched(true)}
            onChangeText={type}
            px={1}
            py={0}
            radiusValue={6}
            returnKeyType="done"
            selectTextOnFocus
            textAlign="center"
            value={model[name] ? String(model[name]) : ""}
            variant="borderRadiusValue"
            width="56px"
          />
          <Step
            isDisabled={number >= most}
            label="+"
            name={`increase ${label}`}
            onPress={() => set(number + 1)}
          />
        </HStack>
      </HStack>
      <FieldError>
        {(isTouched || isSubmitted) && isWrong && (error ?? props.feedbackText)}
      </FieldError>
    </VStack>
  );
});

interface StepProps {
  label: string;
  name: string;
  isDisabled: boolean;
  onPress: () => void;
}

const Step = ({ label, name, isDisabled, onPress }: StepProps) => (
  <Pressable
    accessibilityLabel={name}
    alignItems="center"
    boxSize="44px"
    isDisabled={isDisabled}
    justifyContent="center"
    onPress={onPress}
    role="button"
  >
    <Text color={isDisabled ? "role.faint" : "secondary.300"} fontSize={24} lineHeight={28}>
      {label}
    </Text>
  </Pressable>
);
