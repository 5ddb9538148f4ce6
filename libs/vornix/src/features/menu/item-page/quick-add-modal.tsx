import { observer } from "mobx-react-lite";
import { useRef } from "react";
import { type ScrollView, useWindowDimensions } from "react-native";
import { Actionsheet, ActionsheetContent } from "vornix/ui/overlay/actionsheet";
import { PlatformSpecificView } from "./choices/platform-specific-view";
import { useScrollToMissingChoice } from "./choices/use-scroll-to-missing-choice";
import { MenuSummary } from "./menu-summary";
import { OrderInfo } from "./order-info";
import { QuickAddHeader } from "./quick-add-header";
import { type DishSheet, useDishSheet } from "./use-dish-sheet";

export interface QuickAddModalProps {
  type: DishSheet;
}

/** The app's sheet to customize a dish of the menu, or to edit one in the cart. */
export const QuickAddModal = observer(function QuickAddModal({ type }: QuickAddModalProps) {
  const { height } = useWindowDimensions();
  const { isOpen, close } = useDishSheet(type);
  return (
    <Actionsheet isOpen={isOpen} onClose={close}>
      <ActionsheetContent
        bg="modalHeaderColor"
        hasHandle={false}
        height={`${height * 0.95}px`}
        p={0}
      >
        <QuickAddHeader onClose={close} type={type} />
        <QuickAddModalBody type={type} />
        <OrderInfo orderType={type} />
      </ActionsheetContent>
    </Actionsheet>
  );
});

function QuickAddModalBody({ type }: QuickAddModalProps) {
  const scroll = useRef<ScrollView>(null);
  useScrollToMissingChoice(type, scroll);
  return (
    <PlatformSpecificView scrollRef={scroll} type={type}>
      <MenuSummary type={type} />
    </PlatformSpecificView>
  );
}
