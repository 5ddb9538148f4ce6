import { useEffect, useState } from "react";
import type { IconName } from "vornix/assets/icon-names";
import { t } from "vornix/foundation/texts";
import { HStack, VStack } from "vornix/ui/elements/stack";
import {
  FloatingLabelInput,
  type FloatingLabelInputProps,
} from "vornix/widgets/inputs/floating-label-input";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { FieldButton } from "../field-button";
import { FieldIcon } from "../field-icon";
import { MutedText } from "../muted-text";
import { type PasswordRuleChoice, passwordRules } from "./password-rules";

interface PasswordValidationProps
  extends PasswordRuleChoice,
    Omit<FloatingLabelInputProps, "minLength"> {
  password: string;
  setPassword: (password: string) => void;
  showPassword?: boolean;
  toggleShowPassword?: () => void;
  /** Called with true if the password follows all rules, else with false. */
  setIsPasswordValid: (isValid: boolean) => void;
  /** Shows an icon at the left end of the field. */
  showLeftIcon?: boolean;
}

type Mark = "neutral" | "met" | "failed";

const marks: Record<Mark, IconName> = {
  neutral: "mobile-neutral-tick-mark",
  met: "mobile-green-tick-mark",
  failed: "mobile-exclamation-mark",
};

/** A field for a new password. It shows which rules the typed password already follows. */
export function PasswordValidation(props: PasswordValidationProps) {
  const { password, setPassword, showPassword, toggleShowPassword, setIsPasswordValid } = props;
  const { showLeftIcon, minLength, ...rest } = props;
  const { isUpperCaseIncluded, isLowerCaseIncluded, isNumbersIncluded, ...others } = rest;
  const { isSpecialCharactersIncluded, isMinLengthIncluded, ...input } = others;

  // No rule is marked as failed until the field has contained text.
  const [hasTyped, setHasTyped] = useState(password !== "");
  if (password && !hasTyped) setHasTyped(true);

  const rules = passwordRules(props);
  const isValid = rules.every(({ isMetBy }) => isMetBy(password));
  useEffect(() => setIsPasswordValid(isValid), [isValid, setIsPasswordValid]);
  const markOf = (isMet: boolean) => (hasTyped ? (isMet ? "met" : "failed") : "neutral");
  return (
    <VStack space={3}>
      <FloatingLabelInput
        autoCapitalize="none"
        autoCorrect={false}
        borderColor="role.muted"
        InputLeftElement={showLeftIcon ? <FieldIcon name="login-input-password" /> : undefined}
        InputRightElement={
          <FieldButton
            icon={showPassword ? "open-eye" : "close-eye"}
            label={t(
              "accessibility.button.password_validation_toggle_password_visibility",
              "toggle password visibility",
            )}
            onPress={toggleShowPassword}
          />
        }
        isRequired
        onChangeText={setPassword}
        pl={0}
        type={showPassword ? "text" : "password"}
        value={password}
        variant="underlined"
        {...input}
      />
      {rules.length > 0 && (
        <HStack flexWrap="wrap" justifyContent="space-between" space={2}>
          {rules.map(({ caption, label, isMetBy }) => (
            <Rule caption={caption} key={label} label={label} mark={markOf(isMetBy(password))} />
          ))}
        </HStack>
      )}
    </VStack>
  );
}

const Rule = ({ caption, label, mark }: { caption: string; label: string; mark: Mark }) => (
  <HStack accessibilityLabel={label} aria-valuetext={mark} accessible alignItems="center" space={1}>
    <BrandIcon alt="" height={15} iconName={marks[mark]} width={15} />
    <MutedText data={caption} />
  </HStack>
);
