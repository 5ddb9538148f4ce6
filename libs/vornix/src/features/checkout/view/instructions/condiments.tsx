import { observer } from "mobx-react-lite";
import { useCheckout } from "vornix/features/checkout/use-checkout";
import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Checkbox } from "vornix/ui/form/checkbox";
import { question } from "../text-styles";
import { Panel } from "./panel";

export const Condiments = observer(function Condiments() {
  const { orderInstructionModel: order } = useCheckout();
  if (!order.isComplementaryItemsEnabled || !order.condimentsList.length) return null;
  return (
    <Panel>
      <Text {...question} role="heading">
        Include condiments?
      </Text>
      <HStack flexWrap="wrap" rowGap={4}>
        {order.condimentsList.map((condiment) => (
          <Box key={condiment.condimentName} minW="50%" pr={3}>
            <Checkbox
              _text={{ color: "role.text", fontSize: 16, fontWeight: 300 }}
              accessibilityLabel={condiment.condimentName}
              isChecked={condiment.isSelected}
              onChange={(isWanted) => order.selectCondiment(condiment, isWanted)}
              value={condiment.condimentName}
            >
              {condiment.condimentName}
            </Checkbox>
          </Box>
        ))}
      </HStack>
    </Panel>
  );
});
