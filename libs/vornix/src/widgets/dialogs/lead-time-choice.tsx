import { t } from "vornix/foundation/texts";
import { Radio, RadioGroup } from "vornix/ui/form/radio";

const key = "label.item_requires_additional_time.cta";

interface LeadTimeChoiceProps {
  /** "1" leaves out the dish that takes longer, "2" lets the guest choose a later time. */
  value: string;
  onChange: (value: string) => void;
}

/** Asks what to do about a dish that can't be ready in time. */
export function LeadTimeChoice({ value, onChange }: LeadTimeChoiceProps) {
  return (
    <RadioGroup
      accessibilityLabel={t("accessibility.radio.lead_time", "A dish needs more time")}
      onChange={onChange}
      style={{ gap: 12, marginTop: 16 }}
      value={value}
    >
      <Radio value="1">{t(`${key}.remove_item`, "Remove Item and Proceed with Order")}</Radio>
      <Radio value="2">{t(`${key}.select_newtime`, "Select a future date & time")}</Radio>
    </RadioGroup>
  );
}
