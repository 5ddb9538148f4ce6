/*
 * Loads a placed order into the store, shows its confirmation and removes the order again when the
 * page closes. OrderConfirmation starts the loading through usePlacedOrder; until that ends, and
 * as long as the store holds no order, a placeholder is shown. Confirmation then reads the order
 * from the shared store, not from props, and places the cards with either a details sheet or a
 * column with the full order. The open state of the sheet is kept here, but the parent can change
 * it through a prop and hears of each toggle through a callback.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useRef, useState } from "react";
import { type ScrollView as NativeScrollView, Platform } from "react-native";
import { useStore } from "vornix/core/use-store";
import { BrandFooter } from "vornix/features/footer/brand-footer";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { Box } from "vornix/ui/elements/box";
import { KeyboardAvoidingView } from "vornix/ui/elements/keyboard-avoiding-view";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { HStack } from "vornix/ui/elements/stack";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { useKeyboardHeight } from "vornix/widgets/hooks/use-keyboard";
import { useOpeningQuery } from "vornix/widgets/hooks/use-router";
import { ScrollToTop } from "vornix/widgets/scrollers/scroll-to-top";
import { FullBottomButton } from "vornix/widgets/small/full-bottom-button";
import { LoadingSpinner } from "vornix/widgets/small/loading-spinner";
import { GeofencePermissionSheet } from "../../arrival/view/geofence-permission-sheet";
import type { OrderConfirmation as Store } from "../order-confirmation";
import { ConfirmationCards } from "./confirmation-cards";
import { OrderConfirmationMobileSkeleton } from "./order-confirmation-mobile-skeleton";
import { OrderDetailsSheet } from "./order-details-sheet";
import { OrderInFull } from "./order-in-full";
import { usePlacedOrder } from "./use-placed-order";

interface OrderConfirmationProps extends DetailsSheetProps {
  /** Defaults to `orderId` in the page's query. */
  orderId?: string;
}

/**
 * Lets the group's own pages open the sheet with the order's details. The callback is called when
 * the guest opens or closes the sheet.
 */
interface DetailsSheetProps {
  _isSheetOpen?: boolean;
  handleActionSheetToggle?: (isOpen: boolean) => void;
}

/** The confirmation page of pickup and delivery orders. */
export const OrderConfirmation = observer(function OrderConfirmation(
  props: OrderConfirmationProps,
) {
  const root = useStore();
  const query = useOpeningQuery();
  // The query's id is used only if the prop is undefined. What remains in `sheet` goes to
  // Confirmation unchanged.
  const { orderId = query.orderId, ...sheet } = props;
  const isApp = useIsPhoneApp();
  const { isLoading } = usePlacedOrder(orderId, async () => {
    // This must be awaited first: `root.orderConfirmation` can be null, and the optional call
    // below would then skip the loading without an error.
    await root.initComponent("OrderConfirmation");
    await root.orderConfirmation?.getLastOrderData(orderId);
  });
  useEffect(() => {
    root.user.analyticsModel.dispatchPageViewEvent("Order Confirmation");
    // The cleanup runs on unmount and also when `orderId` changes. It closes over the old id, so
    // it can't remove an order with another id that is already in the store.
    return () => forgetOrder(root.orderConfirmation, orderId);
  }, [root, orderId]);
  return (
    <KeyboardAvoidingView
      behavior={Platform.OS === "ios" ? "padding" : undefined}
      bg="editProfileScreensBackgroundColor"
      flex={1}
      keyboardVerticalOffset={100}
    >
      {isLoading ? <Loading /> : <Confirmation {...sheet} />}
      {isApp && <HomeButton />}
    </KeyboardAvoidingView>
  );
});

function useDetailsSheet({ _isSheetOpen = false, handleActionSheetToggle }: DetailsSheetProps) {
  const [state, setState] = useState({ isOpen: _isSheetOpen, wanted: _isSheetOpen });
  // Setting state during rendering makes React render again at once, before the children see the
  // outdated value. `wanted` holds the last prop seen, so only a change of the prop overrides the
  // guest. If the prop stays false and the guest opens the sheet, the state is isOpen true and
  // wanted false, and the sheet stays open when the parent renders again.
  if (state.wanted !== _isSheetOpen) setState({ isOpen: _isSheetOpen, wanted: _isSheetOpen });
  const toggle = (isOpen: boolean) => {
    // `wanted` must be kept as it is, or the check above would take the guest's toggle for a
    // change of the prop and undo it.
    setState({ ...state, isOpen });
    handleActionSheetToggle?.(isOpen);
  };
  return [state.isOpen, toggle] as const;
}

const Loading = () => (useIsPhoneApp() ? <OrderConfirmationMobileSkeleton /> : <LoadingSpinner />);

const Confirmation = observer(function Confirmation(props: DetailsSheetProps) {
  const model = useStore().orderConfirmation?.orderConfirmationModel;
  const scroller = useRef<NativeScrollView>(null);
  const [isOpen, setIsOpen] = useDetailsSheet(props);
  const isApp = useIsPhoneApp();
  // `useIsNarrow` comes first in the condition so that it runs in each render. Behind `!isApp &&`
  // it would be a conditional hook, which React forbids. For the same reason, all hooks stand
  // above the early return.
  const isWideSite = !useIsNarrow() && !isApp;
  // The store opens the menu if it finds no order.
  if (!model?.lastOrderData) return <Loading />;
  const cards = <ConfirmationCards model={model} openDetails={() => setIsOpen(true)} />;
  return (
    <ScrollView
      bg="orderConfirmationBackground"
      contentContainerStyle={{ flexGrow: 1, paddingBottom: isApp ? 8 : 0 }}
      flex={1}
      keyboardShouldPersistTaps="handled"
      ref={scroller}
      showsVerticalScrollIndicator={false}
    >
      {!isWideSite && <OrderDetailsSheet isOpen={isOpen} onClose={() => setIsOpen(false)} />}
      {isWideSite ? (
        <HStack alignItems="flex-start">
          <Box width="65%">{cards}</Box>
          <OrderInFull />
        </HStack>
      ) : (
        cards
      )}
      <ScrollToTop containerRef={isApp ? scroller : undefined} />
      <BrandFooter />
      {isApp && model.orderInfo.orderType !== ORDER_TYPES.TOGO_DELIVERY && (
        <GeofencePermissionSheet />
      )}
    </ScrollView>
  );
});

function HomeButton() {
  const { platformUtil } = useStore();
  const { bottom } = useInsets();
  // An open keyboard covers the bottom inset, so 8px are enough then. Otherwise an inset of 34
  // gives 34px, and an inset of 0 falls back to 8px.
  const isTyping = useKeyboardHeight() > 0;
  return (
    <FullBottomButton
      boxProps={{ bg: "podBackground", pb: `${isTyping ? 8 : bottom || 8}px` }}
      buttonAction={() => platformUtil.navigateToRoute("/home")}
      buttonLabel="Back To Home"
      fontSize={18}
      fontWeight={400}
    />
  );
}

/** Removes the order from the model, but not the brand's settings. */
function forgetOrder(store: Store | null, orderId?: string) {
  // If neither the store nor the caller has an id, the comparison below is undefined against
  // undefined and doesn't return. The model can be null at that point, which is why the two
  // setters are called with `?.`.
  const model = store?.orderConfirmationModel;
  if (model?.lastOrderData?.orderId !== orderId) return;
  model?.setLastOrderData(null);
  model?.setCartItems([]);
}
