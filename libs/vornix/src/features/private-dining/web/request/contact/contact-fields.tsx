import { observer } from "mobx-react-lite";
import { removeSpecialCharactersFormName } from "vornix/foundation/names";
import type { TextFieldProps } from "vornix/ui/form/text-field";
import { useFormInteractionAnalytics } from "vornix/widgets/hooks/use-form-interaction-analytics";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { KVContainer } from "vornix/widgets/kv/kv-container";
import { usePrivateDining } from "../../use-private-dining";
import { Field } from "../fields/field";
import { TextLine } from "../fields/text-line";
import { Company } from "./company";
import { PhoneCountry } from "./phone-country";

/** The fields for the guest's name, phone number, e-mail address and company. */
export const ContactFields = observer(function ContactFields() {
  const { privateDiningModel: model } = usePrivateDining();
  const start = useFormInteractionAnalytics({
    formType: `Private Dining | ${model.requestFormActiveTab}`,
  });
  const change = (set: (typed: string) => void) => (typed: string) => {
    start();
    set(typed);
  };
  const isNarrow = useIsNarrow();
  const nameOf = (typed: string) => (isNarrow ? typed : removeSpecialCharactersFormName(typed));
  return (
    <KVContainer.FormGrid>
      <ContactField
        autoCapitalize="words"
        autoComplete="given-name"
        name="firstName"
        onChangeText={change((typed) => model.setFirstName(nameOf(typed)))}
        title="First Name"
      />
      <ContactField
        autoCapitalize="words"
        autoComplete="family-name"
        name="lastName"
        onChangeText={change((typed) => model.setLastName(nameOf(typed)))}
        title="Last Name"
      />
      <ContactField
        InputLeftElement={
          model.showInternationalPhoneOption ? (
            <PhoneCountry
              onCountryCodeChange={(code) => {
                start();
                model.setPhoneCountryCode(code);
              }}
            />
          ) : undefined
        }
        autoComplete="tel"
        inputMode="tel"
        name="phone"
        onChangeText={change((typed) => model.setPhone(typed))}
        placeholder="Your Phone Number"
        title="Phone"
      />
      <ContactField
        autoCapitalize="none"
        autoComplete="email"
        inputMode="email"
        name="email"
        onChangeText={change((typed) => model.setEmail(typed))}
        title="Email"
      />
      <Company onChangeText={change((typed) => model.setCompany(typed))} />
    </KVContainer.FormGrid>
  );
});

interface ContactFieldProps extends Omit<TextFieldProps, "errorMessage"> {
  name: "firstName" | "lastName" | "phone" | "email";
  title: string;
}

/** An empty field shows no error until the guest has tried to continue. */
const ContactField = observer(function ContactField({ name, title, ...input }: ContactFieldProps) {
  const { privateDiningModel: model } = usePrivateDining();
  const value = model[name];
  const errorMessage = value || model.isContactDetailsSubmitted ? model.getFormError(name) : "";
  return (
    <Field errorMessage={errorMessage} name={name} title={title}>
      <TextLine
        errorMessage={errorMessage}
        isRequired
        placeholder={`Your ${title}`}
        title={title}
        value={value}
        {...input}
      />
    </Field>
  );
});
