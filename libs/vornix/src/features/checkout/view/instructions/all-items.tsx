import { observer } from "mobx-react-lite";
import { useCheckout } from "vornix/features/checkout/use-checkout";
import { t } from "vornix/foundation/texts";
import { Divider } from "vornix/ui/elements/divider";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Checkbox } from "vornix/ui/form/checkbox";
import { question } from "../text-styles";
import { SilverwareHint } from "./require-silverware";

const items = {
  plates: "Plates",
  heatingkit: "Heating Chafing kits",
  bowls: "Bowls",
  cups: "Cups",
  ice: "Ice",
} as const;
type Item = keyof typeof items;

interface AllItemsProps {
  show: boolean;
  /** Ignored. The group's own pages may pass it. */
  form?: unknown;
}

/** The free items that a guest can add to a catering order. */
export const AllItems = observer(function AllItems({ show }: AllItemsProps) {
  const { orderInstructionModel: order } = useCheckout();
  if (!show) return null;
  const offered: Item[] = [
    ...(order.isFoodItem ? (["plates"] as const) : []),
    ...(order.isFoodItem && order.showHeatingKit ? (["heatingkit"] as const) : []),
    ...(order.isSoupItem ? (["bowls"] as const) : []),
    ...(order.isBeverageItem ? (["cups", "ice"] as const) : []),
  ];
  return (
    <VStack space={3}>
      <Text {...question} role="heading">
        Add complimentary items?
      </Text>
      <Divider bg="themeSectionSeparator" />
      <Checkbox
        isChecked={Boolean(order.includeSilverware)}
        onChange={(isWanted) => {
          order.includeSilverware = isWanted;
        }}
        value="Include Silverware"
      >
        <Text color="role.text" flexShrink={1} fontSize={16} fontWeight={300}>
          {t("label.include_silverware")}
          <SilverwareHint />
        </Text>
      </Checkbox>
      {offered.map((item) => (
        <Checkbox
          key={item}
          _text={{ color: "role.text", fontSize: 16, fontWeight: 300 }}
          isChecked={order[item]}
          onChange={(isWanted) => {
            order[item] = isWanted;
          }}
          value={items[item]}
        >
          {items[item]}
        </Checkbox>
      ))}
    </VStack>
  );
});
