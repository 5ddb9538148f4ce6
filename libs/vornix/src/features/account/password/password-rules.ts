import { t } from "vornix/foundation/texts";

/** Selects the rules that a password must follow. Only these are shown. */
export interface PasswordRuleChoice {
  isUpperCaseIncluded?: boolean;
  isLowerCaseIncluded?: boolean;
  isNumbersIncluded?: boolean;
  isSpecialCharactersIncluded?: boolean;
  isMinLengthIncluded?: boolean;
  minLength?: number;
}

export const newPasswordRules = {
  isLowerCaseIncluded: true,
  isMinLengthIncluded: true,
  isNumbersIncluded: true,
  isUpperCaseIncluded: true,
  minLength: 8,
} as const;

/** Props for the fields of a new password, so that a password manager suggests one and saves it. */
export const newPasswordField = {
  autoComplete: "new-password",
  passwordRules: "minlength: 8; required: upper; required: lower; required: digit;",
  textContentType: "newPassword",
} as const;

interface PasswordRule {
  isIncluded?: boolean;
  isMetBy: (password: string) => boolean;
  caption: string;
  /** The rule's name for screen readers. */
  label: string;
}

const key = "accessibility.button.password_validation_should";

/** Returns the selected rules. Letters with accents count as neither upper nor lower case. */
export function passwordRules(choice: PasswordRuleChoice): PasswordRule[] {
  const { minLength = 8 } = choice;
  const rules: PasswordRule[] = [
    {
      isIncluded: choice.isUpperCaseIncluded,
      isMetBy: (password) => /[A-Z]/.test(password),
      caption: "ABC",
      label: t(`${key}_contain_uppercase`, "should contain uppercase"),
    },
    {
      isIncluded: choice.isLowerCaseIncluded,
      isMetBy: (password) => /[a-z]/.test(password),
      caption: "abc",
      label: t(`${key}_contain_lowercase`, "should contain lowercase"),
    },
    {
      isIncluded: choice.isNumbersIncluded,
      isMetBy: (password) => /[0-9]/.test(password),
      caption: "123",
      label: t(`${key}_contain_numbers`, "should contain numbers"),
    },
    {
      isIncluded: choice.isSpecialCharactersIncluded,
      isMetBy: (password) => /[!@#$%^&*]/.test(password),
      caption: "!@%",
      label: t(`${key}_contain_special_characters`, "should contain Special Characters"),
    },
    {
      isIncluded: choice.isMinLengthIncluded,
      isMetBy: (password) => password.length >= minLength,
      caption: `Min ${minLength} Characters`,
      label: t(`${key}_have_a_minimum_length`, "should have a Minimum Length"),
    },
  ];
  return rules.filter(({ isIncluded }) => isIncluded);
}
