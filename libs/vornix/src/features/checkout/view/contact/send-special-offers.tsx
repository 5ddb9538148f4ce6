import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { useCheckout } from "vornix/features/checkout/use-checkout";
import { t } from "vornix/foundation/texts";
import { VStack } from "vornix/ui/elements/stack";
import { Checkbox } from "vornix/ui/form/checkbox";
import { BirthDate } from "./birth-date";

/** The checkbox for special offers. If it is ticked, a setting can add fields for the birthday. */
export const SendSpecialOffers = observer(function SendSpecialOffers() {
  const { contactInfoModel: contact } = useCheckout();
  const asksForBirthday = contact.showDOBFields && contact.generateYears.length > 0;
  const brandname = useStore().common.appAttributes?.concept?.conceptCodeDesc ?? "";
  if (!contact.enableSpecialOffers) return null;
  return (
    <VStack space={4}>
      <Checkbox
        _text={{ color: "role.body", fontSize: 14, fontWeight: 300, lineHeight: 20 }}
        alignItems="flex-start"
        isChecked={contact.splOffer}
        onChange={(isWanted) => {
          contact.splOffer = isWanted;
        }}
      >
        {t(
          "text.brand_eclub_optin_21_verbiage",
          `Yes, send me special offers and news about ${brandname}. By subscribing, I affirm I am 21 or older.`,
          { brandname },
        )}
      </Checkbox>
      {contact.splOffer && asksForBirthday && <BirthDate />}
    </VStack>
  );
});
