import { EditField } from "../edit/edit-field";
import { FieldIcon } from "../field-icon";

interface EmailFieldProps {
  value: string;
  onChangeText: (email: string) => void;
  error?: string | false;
  returnKeyType?: "done" | "go";
  onSubmitEditing?: () => void;
  maxLength?: number;
}

export const EmailField = ({ onChangeText, ...field }: EmailFieldProps) => (
  <EditField
    autoCapitalize="none"
    autoComplete="email"
    InputLeftElement={<FieldIcon name="login-input-email" />}
    keyboardType="email-address"
    label="Email"
    onChangeText={(typed) => onChangeText(typed.trim())}
    pl={0}
    selectTextOnFocus
    testID="sign-in-email-input"
    textContentType="username"
    {...field}
  />
);
