/*
 * Shows the details of the order in an action sheet whose open state belongs to the parent. The
 * sheet itself reads nothing from the store; Details does so as an observer, so changes in the
 * order's data render only the content again. Both the close control in the header and the wrapper
 * report through the same `onClose`.
 */
import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { BreadSticksBanner } from "vornix/features/cart/view/bread/bread-sticks-banner";
import { OrderSummaryCard } from "vornix/features/cart/view/order-summary/order-summary-card";
import { OrderTotalSection } from "vornix/features/cart/view/order-summary/order-total-section";
import { Box } from "vornix/ui/elements/box";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { ActionSheetViewHeader } from "vornix/widgets/sheets/action-sheet-view-header";
import { ActionSheetWrapper } from "vornix/widgets/sheets/action-sheet-wrapper";

/**
 * The sheet can't close itself: `onClose` has to lead to a new `isOpen` from the parent.
 */
interface OrderDetailsSheetProps {
  isOpen: boolean;
  onClose: () => void;
}

/** A sheet with the ordered dishes and their price. */
export const OrderDetailsSheet = ({ isOpen, onClose }: OrderDetailsSheetProps) => (
  <ActionSheetWrapper
    contentProps={{ bg: "podBackground", p: 0 }}
    isOpen={isOpen}
    onClose={onClose}
    renderContent={<Details />}
    title={
      <ActionSheetViewHeader onClose={onClose} textVariant="sheetTitle" titleText="Order Details" />
    }
  />
);

const Details = observer(function Details() {
  const { orderConfirmation } = useStore();
  // In narrow windows the breadsticks banner and the total stand below the ScrollView, not in it.
  // They stay in view while the dishes scroll, because the ScrollView may shrink but not grow.
  const isNarrow = useIsNarrow();
  // This check must follow the hooks and precede the destructuring, which would throw on null.
  if (!orderConfirmation) return null;
  const { breadSticksModel, orderConfirmationModel } = orderConfirmation;
  const { breadStickItems, totalBreadCount } = breadSticksModel;
  const { cartItems, priceInfo } = orderConfirmationModel;
  return (
    <>
      <ScrollView contentContainerStyle={{ padding: 20 }} flexGrow={0} flexShrink={1}>
        <OrderSummaryCard
          breadStickItems={breadStickItems}
          cartItems={cartItems}
          priceInfo={priceInfo}
          totalBreadCount={totalBreadCount}
        />
      </ScrollView>
      {isNarrow && (
        <>
          <BreadSticksBanner
            pageName="confirmation"
            showUpsellLink={false}
            breadStickItems={breadStickItems}
            totalBreadCount={totalBreadCount}
          />
          <Box borderColor="orderConfirmationDivider" borderTopWidth={1} px={5} py={3}>
            <OrderTotalSection priceInfo={priceInfo} />
          </Box>
        </>
      )}
    </>
  );
});
