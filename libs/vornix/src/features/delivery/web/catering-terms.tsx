/*
 * Shows the conditions of catering delivery beside the address form: the order deadline, the
 * minimum order and the included setup. The amount and the fee text come from the delivery model,
 * and as an observer the component fills them in when they change.
 */
import { observer } from "mobx-react-lite";
import { t } from "vornix/foundation/texts";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { useDelivery } from "../view/use-delivery";
import { LatestTime, Tile } from "./catering-tiles";

export const CateringTerms = observer(function CateringTerms() {
  // Both values may be missing. A minimum of 100 shows "$100", while 0 or no value drops the tile.
  // The checks below end in `null` instead of using `&&`, because React would print a bare 0.
  const { cateringDeliveryMinOrderAmount: least, checkoutShippingPriceTooltip: fee } =
    useDelivery().deliveryModel;
  return (
    <VStack space={3}>
      <LatestTime />
      <HStack space={3}>
        {least ? (
          <Tile bg="togoDeliveryImagesBg2">
            <Text fontSize={32}>{`$${least}`}</Text>
            <Text textAlign="center">minimum order value.</Text>
          </Tile>
        ) : null}
        <Tile bg="#49909B33">
          <BrandIcon alt="" height={40} iconName="complimentary" width={40} />
          <Text textAlign="center">
            {t("text.complimentry.message", "Catering setup included for non-residential orders.")}
          </Text>
          {fee ? (
            <Text fontSize={13} textAlign="center">
              {fee}
            </Text>
          ) : null}
        </Tile>
      </HStack>
    </VStack>
  );
});
