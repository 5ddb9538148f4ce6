import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { Checkbox, type CheckboxProps } from "vornix/ui/form/checkbox";

/**
 * Returns the text to which guests agree when they subscribe to offers. Call this from an observer.
 */
export function useOffersText(): string {
  const brandname = useStore().common.appAttributes?.concept?.conceptCodeDesc ?? "";
  return t(
    "text.brand_eclub_optin_21_verbiage",
    `Yes, send me special offers and news about ${brandname}. By subscribing, I affirm I am 21 or older.`,
    { brandname },
  );
}

export const SpecialOffersChoice = observer(function SpecialOffersChoice(
  props: Pick<CheckboxProps, "isChecked" | "isDisabled" | "onChange">,
) {
  const text = useOffersText();
  return (
    <Checkbox
      _text={{ color: "role.body", fontSize: 14, fontWeight: 300, lineHeight: 20 }}
      alignItems="flex-start"
      {...props}
    >
      {text}
    </Checkbox>
  );
});
