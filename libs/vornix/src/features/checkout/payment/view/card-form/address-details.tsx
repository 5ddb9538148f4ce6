/*
 * Draws the billing address part of the card form, either as the zip code alone or as the whole
 * address. The fields write straight to `creditCardInfo` and read their values back from it, so
 * changes made by the store show up here too. `fullAVSEnabled` decides between the two forms, and
 * the chosen country decides which states or provinces are offered.
 */
import { runInAction } from "mobx";
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { Keyboard } from "react-native";
import { useStore } from "vornix/core/use-store";
import { usePayment } from "vornix/features/checkout/payment/use-payment";
import { CANADA_STATES, COUNTRIES, type Region, US_STATES } from "vornix/foundation/regions";
import { t } from "vornix/foundation/texts";
import { VStack } from "vornix/ui/elements/stack";
import { Select, type SelectProps } from "vornix/ui/form/select";
import { type CardFormPartProps, CardInput, FieldFrame, lineColor } from "./card-form-field";
import { ZipCodeInput } from "./zip-code-input";

const toOption = ({ displayName, code }: Region) => ({ label: displayName, value: code });

/** At first, asks signed-in guests for the whole address, and others for the zip code only. */
function useWholeAddressOfMembers() {
  // The effect runs after the first render and again only when the sign-in state or the model
  // changes. In between, a value set elsewhere stays. A guest who signs in with the form open gets
  // the remaining fields.
  const { creditCardInfo } = usePayment();
  const { isLoggedIn } = useStore().user;
  useEffect(() => {
    creditCardInfo.fullAVSEnabled = isLoggedIn;
  }, [creditCardInfo, isLoggedIn]);
}

/** The fields for the billing address. */
export const AddressDetails = observer(function AddressDetails(part: CardFormPartProps) {
  const { creditCardInfo: card } = usePayment();
  // Has to stay above the early return, because React needs the same hooks in the same order on
  // every render.
  useWholeAddressOfMembers();
  if (!card.fullAVSEnabled) return <ZipCodeInput {...part} />;
  return (
    <VStack space={5}>
      <FieldFrame field="addressLineOne" {...part}>
        <CardInput
          autoCapitalize="none"
          autoComplete="street-address"
          isInvalid={!card.isAddressLine1Valid}
          label="Address Line 1*"
          maxLength={30}
          onChangeText={(line) => {
            card.addressLine1 = line;
          }}
          value={card.addressLine1}
        />
      </FieldFrame>
      <CardInput
        autoCapitalize="none"
        autoComplete="off"
        label="Address Line 2"
        maxLength={30}
        onChangeText={(line) => {
          // An optional line: without a `FieldFrame` it has no place for an error, and without a
          // "*" in its label it keeps the normal line colour when empty.
          card.addressLine2 = line;
        }}
        value={card.addressLine2}
      />
      <ZipCodeInput {...part} />
      <FieldFrame field="city" {...part}>
        <CardInput
          autoCapitalize="words"
          autoComplete="off"
          isInvalid={!card.isCityValid}
          label="City*"
          maxLength={30}
          onChangeText={(city) => {
            card.city = city;
          }}
          value={card.city}
        />
      </FieldFrame>
      <FieldFrame field="state" {...part}>
        <RegionSelect
          accessibilityLabel={t(
            "accessibility.select.add_edit_credit_card_state_province_select",
            "State/Province",
          )}
          onChange={(state) => {
            // An empty country counts as "US" for the options below. Every other code, not just
            // Canada's, gets the provinces.
            card.state = state;
          }}
          options={(card.country || "US") === "US" ? states : provinces}
          placeholder="State/Province"
          value={card.state}
        />
      </FieldFrame>
      <FieldFrame field="country" {...part}>
        <RegionSelect
          accessibilityLabel={t(
            "accessibility.select.add_edit_credit_card_country_select",
            "Country",
          )}
          onChange={(country) =>
            runInAction(() => {
              // A state code belongs to the list of its country, so it is cleared with each
              // choice. In one action, no observer sees a mix such as "FL" with "CA".
              card.country = country;
              card.state = "";
            })
          }
          options={countries}
          placeholder="Country"
          value={card.country}
        />
      </FieldFrame>
    </VStack>
  );
});

/**
 * The option lists are built once, when the module loads. The component above can use them because
 * it renders only later.
 */
const states = US_STATES.map(toOption);
const provinces = CANADA_STATES.map(toOption);
const countries = COUNTRIES.map(toOption);

/**
 * The "*" stands in for a required label, so an empty select gets the muted line. Pressing it
 * closes a keyboard that a text field left open. The caller's props come last and win over these
 * defaults.
 */
const RegionSelect = (props: SelectProps) => (
  <Select
    borderColor={lineColor(props.value, "*")}
    onPressIn={() => Keyboard.dismiss()}
    variant="underlined"
    {...props}
  />
);
