import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useMobilePay } from "../../use-mobile-pay";

/** Where and when the check was opened. */
export const TableDetails = observer(function TableDetails() {
  const { checkModel } = useMobilePay();
  const { currentConceptCode } = useStore().common.appAttributes ?? {};
  const { checkRestaurantNumber, checkCreationDate, checkCreationTime } = checkModel.checkDetails;
  const { voskCheckNumber, voskTableNumber = 0 } = checkModel;
  return (
    <VStack space={2}>
      {checkRestaurantNumber ? (
        <TableDetailTile left={`${currentConceptCode ?? ""} #`} right={checkRestaurantNumber} />
      ) : null}
      {voskCheckNumber ? <TableDetailTile left="Check #" right={voskCheckNumber} /> : null}
      {checkCreationDate ? (
        <TableDetailTile left={checkCreationDate} right={checkCreationTime} />
      ) : null}
      {voskTableNumber > 0 && <TableDetailTile left="Table #" right={voskTableNumber} />}
    </VStack>
  );
});

const TableDetailTile = ({ left, right }: { left: string; right?: string | number }) => (
  <HStack justifyContent="center" space={1}>
    <Text noOfLines={1} variant="cdTableDetailTileText">
      {left}
    </Text>
    <Text noOfLines={1} variant="cdTableDetailTileText">
      {right}
    </Text>
  </HStack>
);
