import { runInAction } from "mobx";
import { observer } from "mobx-react-lite";
import { usePayment } from "vornix/features/checkout/payment/use-payment";
import { getCardTypeInfo } from "vornix/foundation/card-types";
import { t } from "vornix/foundation/texts";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Input } from "vornix/ui/form/input";
import { useScrollTarget } from "vornix/widgets/scrollers/scroll-targets";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { PopoverWrapper } from "vornix/widgets/tooltips/popover-wrapper";
import type { SavedCardEntry } from "../../cards/saved-card-entry";

const hint = (name: string, size: number) =>
  t(
    "tooltip.cvv_tooltip",
    "The {0} number is a {1} digit security code usually located on the back of your card",
  )
    .replace("{0}", name)
    .replace("{1}", String(size));

/** The field for the security code of the selected card. */
export const SecurityCodeRow = observer(function SecurityCodeRow({
  entry,
}: {
  entry: SavedCardEntry;
}) {
  const { name, size } = getCardTypeInfo(entry.card.creditCardType)?.code ?? {
    name: "CVV",
    size: 3,
  };
  const isMissed = usePayment().ccFormSubmitted || Boolean(entry.paymentCVV);
  return (
    <HStack alignItems="center" ref={useScrollTarget("savedCardCode")} space={2}>
      <Text color="role.body" fontSize={14}>
        {name}
      </Text>
      <Input
        _invalid={{ borderColor: isMissed ? "role.error" : "role.muted" }}
        accessibilityLabel={name}
        autoComplete="cc-csc"
        contextMenuHidden
        flex={1}
        isInvalid={entry.paymentCVV?.length !== size}
        isRequired
        keyboardType="number-pad"
        maxLength={size}
        onChangeText={(code) =>
          runInAction(() => {
            entry.paymentCVV = code.replace(/\D/g, "");
          })
        }
        placeholderTextColor="enterCVVPlaceholderText"
        returnKeyType="done"
        type="password"
        value={entry.paymentCVV ?? ""}
      />
      <PopoverWrapper
        placement="bottom right"
        popoverContent={hint(name, size)}
        triggerElement={<BrandIcon height={18} iconName="info" width={18} />}
      />
    </HStack>
  );
});
