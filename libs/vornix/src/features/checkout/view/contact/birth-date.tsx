import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { useCheckout } from "vornix/features/checkout/use-checkout";
import { t } from "vornix/foundation/texts";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Select, type SelectOption } from "vornix/ui/form/select";
import { useScrollTarget } from "vornix/widgets/scrollers/scroll-targets";
import { FieldError } from "../field-error";
import { question } from "../text-styles";

const asOptions = (numbers: number[]): SelectOption[] =>
  numbers.map((number) => ({ label: String(number), value: String(number) }));

/** Optional fields for the guest's birthday. Once one of them is filled in, all are required. */
export const BirthDate = observer(function BirthDate() {
  const { contactInfoModel: contact } = useCheckout();
  return (
    <VStack ref={useScrollTarget("birthDate")} space={2}>
      <Text {...question}>Date of Birth</Text>
      <HStack space={3}>
        <Part
          accessibilityLabel={t(
            "accessibility.select.contact_details_send_special_offers_year_select",
            "Year",
          )}
          member="eclubeYear"
          onChange={(year) => {
            contact.eclubeYear = year;
            contact.validateEclubDate();
          }}
          options={asOptions(contact.generateYears)}
          placeholder="Year"
        />
        <Part
          accessibilityLabel={t(
            "accessibility.select.contact_details_send_special_offers_month_select",
            "Month",
          )}
          member="eclubeMonth"
          onChange={(month) => {
            contact.eclubeMonth = month;
            contact.validateEclubDate();
          }}
          options={contact.generatedMonths.map((label, index) => ({
            label,
            value: String(index + 1),
          }))}
          placeholder="Month"
        />
        <Part
          accessibilityLabel={t(
            "accessibility.select.contact_details_send_special_offers_date_select",
            "Date",
          )}
          emptyLabel="Day"
          member="eclubeDate"
          onChange={(day) => {
            contact.eclubeDate = day;
          }}
          options={asOptions(contact.calendarDays)}
          placeholder="Date"
        />
      </HStack>
    </VStack>
  );
});

interface PartProps {
  member: "eclubeYear" | "eclubeMonth" | "eclubeDate";
  placeholder: string;
  /** The label of the option that clears the choice. */
  emptyLabel?: string;
  accessibilityLabel: string;
  options: SelectOption[];
  onChange: (value: string) => void;
}

const Part = observer(function Part({ member, emptyLabel, options, ...select }: PartProps) {
  const { contactInfoModel: contact } = useCheckout();
  const { isSubmitted } = useStore().common.accordionModel.model.orderAndPickupStep;
  const error = (isSubmitted || contact.showFormError) && contact.errors[member];
  return (
    <VStack flex={1} space={1}>
      <Select
        {...select}
        isInvalid={Boolean(error)}
        options={[{ label: emptyLabel ?? select.placeholder, value: "" }, ...options]}
        // With null, the select shows its placeholder instead of the option without a value.
        value={contact[member] || null}
      />
      <FieldError>{error}</FieldError>
    </VStack>
  );
});
