import { observer } from "mobx-react-lite";
import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useMobilePay } from "../../use-mobile-pay";
import { type CheckRow, checkRows } from "./discount-rows";

/** The ordered items and bread sticks. */
export const CheckItems = observer(function CheckItems() {
  const { checkModel, breadSticksModel } = useMobilePay();
  const { checkItems = [], checkLevelDiscount } = checkModel.checkDetails;
  const bread = breadSticksModel.checkDetailBreadStickItems;
  return (
    <VStack space={2}>
      {checkRows(checkItems, checkLevelDiscount).map((row, index) => (
        <CheckItem key={String(index)} {...row} />
      ))}
      {bread.length > 0 && <Divider bg="mobilePayCheckDividerColor" my={2} />}
      {bread.map(({ displayName, breadCount }) => (
        <CheckItem
          key={displayName}
          kind="item"
          name={displayName}
          price={0}
          quantity={breadCount}
        />
      ))}
    </VStack>
  );
});

function CheckItem({ name, price, quantity, kind }: CheckRow) {
  const isSub = kind.startsWith("option");
  const isDiscount = kind.endsWith("discount");
  return (
    <HStack alignItems="flex-start" pl={isSub ? { base: "9%", md: "3%" } : 0} space={2}>
      <Box width={{ base: "7%", md: "2.5%" }}>
        {(!isSub || quantity > 1) && <Text variant="cdCheckItemsText">{quantity}</Text>}
      </Box>
      <Text flex={1} noOfLines={isSub ? undefined : 1} variant="cdCheckItemsText">
        {name}
      </Text>
      {price > 0 && (
        <Text variant="cdCheckItemsText">{`${isDiscount ? "-" : ""}${price.toFixed(2)}`}</Text>
      )}
    </HStack>
  );
}
