import { BrandFooter } from "vornix/features/footer/brand-footer";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { LinkComp } from "vornix/widgets/tracking/link-comp";
import { OrderHistory } from "../orders/order-history";
import { OrderDetails } from "./order-details";

/** The guest's order history, with a link to the page for ordering again. */
export const OrderHistorySection = () => (
  <Box flex={1}>
    <HStack alignItems="center" justifyContent="space-between" minH="56px" px={4}>
      <Text aria-level={2} role="heading" variant="myAccount_order_history_title">
        {t("text.myaccount.orderhistory.title", "Order History")}
      </Text>
      <LinkComp dataLinkInfo="reorder cta" href="/reorder">
        <Text variant="orderHistory_reorderText">
          {t("text.myaccount.orderhistory.reorder", " Reorder")}
        </Text>
      </LinkComp>
    </HStack>
    <OrderHistory />
    {useIsNarrow() && <BrandFooter />}
    <OrderDetails />
  </Box>
);
