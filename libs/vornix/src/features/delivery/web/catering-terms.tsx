import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { t } from "vornix/foundation/texts";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import type { Color } from "vornix/ui/style/style-types";
import { BrandBackdrop } from "vornix/widgets/brand/brand-backdrop";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { useDelivery } from "../view/use-delivery";

/** What a catering that is delivered costs at least, and when it has to be ordered. */
export const CateringTerms = observer(function CateringTerms() {
  const { cateringDeliveryMinOrderAmount: least, checkoutShippingPriceTooltip: fee } =
    useDelivery().deliveryModel;
  return (
    <VStack space={3}>
      <HStack space={3}>
        <Tile>
          <BrandBackdrop fileName="delivery-img" />
        </Tile>
        <Tile bg="togoDeliveryImagesBg1">
          <BrandIcon alt="" height={48} iconName="delivery-truck" width={48} />
          <Text color="secondary.200" textAlign="center">
            Order before 5 PM for next day delivery.
          </Text>
        </Tile>
      </HStack>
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

const Tile = ({ bg, children }: { bg?: Color; children: ReactNode }) => (
  <VStack
    alignItems="center"
    bg={bg}
    flex={1}
    justifyContent="center"
    minH="144px"
    overflow="hidden"
    p={4}
    space={2}
  >
    {children}
  </VStack>
);
