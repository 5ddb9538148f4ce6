import { observer } from "mobx-react-lite";
import { type ReactNode, useState } from "react";
import { View } from "react-native";
import { useStore } from "vornix/core/use-store";
import { removeSpecialCharactersFormName } from "vornix/foundation/names";
import { FormControl, FormControlErrorMessage } from "vornix/ui/form/form-control";
import { useScrollTarget } from "vornix/widgets/scrollers/scroll-targets";
import { EditField } from "../edit/edit-field";
import { newPasswordField, newPasswordRules } from "../password/password-rules";
import { PasswordValidation } from "../password/password-validation";
import { EmailField } from "./email-field";

/** The fields in the order of the page, which scrolls to the first one with an error. */
export const accountFields = [
  "firstName",
  "lastName",
  "email",
  "password",
  "phoneNumber",
  "restaurantZipCode",
] as const;
type AccountField = (typeof accountFields)[number];

interface SectionProps {
  /** Set once the guest has tried to submit the form. Empty fields then show an error. */
  isSubmitted: boolean;
}

/** A part of the page. The form can scroll to it by name. */
export const FieldPlace = (props: { name: AccountField; children: ReactNode }) => (
  <View ref={useScrollTarget(props.name)}>{props.children}</View>
);

export const FirstAndLastName = ({ isSubmitted }: SectionProps) => (
  <>
    <NameField isSubmitted={isSubmitted} label="First Name" name="firstName" />
    <NameField isSubmitted={isSubmitted} label="Last Name" name="lastName" />
  </>
);

interface NameFieldProps extends SectionProps {
  name: "firstName" | "lastName";
  label: string;
}

const NameField = observer(function NameField({ name, label, isSubmitted }: NameFieldProps) {
  const form = useStore().user.signUpModel;
  return (
    <FieldPlace name={name}>
      <EditField
        autoCapitalize="words"
        autoComplete={name === "firstName" ? "given-name" : "family-name"}
        error={isSubmitted && form.errors[name]}
        label={label}
        onChangeText={(typed) => {
          form[name] = removeSpecialCharactersFormName(typed).trimStart();
        }}
        onInputBlur={() => {
          form[name] = form[name].trimEnd();
        }}
        returnKeyType="go"
        selectTextOnFocus
        value={form[name]}
      />
    </FieldPlace>
  );
});

interface EmailAndPasswordProps extends SectionProps {
  setIsPasswordValid: (isValid: boolean) => void;
}

export const EmailAndPassword = observer(function EmailAndPassword(props: EmailAndPasswordProps) {
  const { isSubmitted, setIsPasswordValid } = props;
  const form = useStore().user.signUpModel;
  const [isShown, setIsShown] = useState(false);
  const passwordError = (isSubmitted || form.password) && form.errors.password;
  return (
    <>
      <FieldPlace name="email">
        <EmailField
          error={(isSubmitted || form.email !== "") && form.errors.email}
          maxLength={40}
          onChangeText={(email) => {
            form.email = email;
          }}
          returnKeyType="go"
          value={form.email}
        />
      </FieldPlace>
      <FieldPlace name="password">
        <FormControl isInvalid={Boolean(passwordError)}>
          <PasswordValidation
            {...newPasswordRules}
            {...newPasswordField}
            label="Password"
            maxLength={30}
            password={form.password}
            returnKeyType="go"
            selectTextOnFocus
            setIsPasswordValid={setIsPasswordValid}
            setPassword={(password) => {
              form.password = password;
            }}
            showLeftIcon
            showPassword={isShown}
            toggleShowPassword={() => setIsShown(!isShown)}
          />
          <FormControlErrorMessage mt={3}>{passwordError || ""}</FormControlErrorMessage>
        </FormControl>
      </FieldPlace>
    </>
  );
});

export const MobileField = observer(function MobileField({ isSubmitted }: SectionProps) {
  const form = useStore().user.signUpModel;
  return (
    <FieldPlace name="phoneNumber">
      <EditField
        autoComplete="tel"
        error={(isSubmitted || form.phoneNumber !== "") && form.errors.phoneNumber}
        keyboardType="phone-pad"
        label="Mobile"
        onChangeText={(typed) => {
          form.phoneNumber = typed;
        }}
        returnKeyType="done"
        selectTextOnFocus
        value={form.phoneNumber}
      />
    </FieldPlace>
  );
});
