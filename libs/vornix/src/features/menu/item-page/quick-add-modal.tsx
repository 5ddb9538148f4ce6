import { observer } from "mobx-react-lite";
import { useRef } from "react";
import { type ScrollView as NativeScrollView, StyleSheet, useWindowDimensions } from "react-native";
import { useMenuList } from "vornix/features/menu/use-menu-list";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { Actionsheet, ActionsheetContent } from "vornix/ui/overlay/actionsheet";
import { useScrollToMissingChoice } from "./choices/use-scroll-to-missing-choice";
import { MenuSummary } from "./menu-summary";
import { OrderInfo } from "./order-info";
import { type ItemPlace, useDetailModel } from "./place";
import { QuickAddHeader } from "./quick-add-header";

export interface QuickAddModalProps {
  type: Exclude<ItemPlace, "menu-details">;
}

/** The sheet in which the guest puts a dish together without its page, or changes it in the cart. */
export const QuickAddModal = observer(function QuickAddModal({ type }: QuickAddModalProps) {
  const { cartModel, menuListModel } = useMenuList();
  const { height } = useWindowDimensions();
  const isEdit = type === "edit-cart";
  const isOpen = isEdit
    ? cartModel.showEditMenuCustomizationModal
    : menuListModel.showQuickAddMenuCustomizationModal;
  function close() {
    if (isEdit) {
      cartModel.toggleEditMenuCustomizationModal(false);
      return;
    }
    menuListModel.toggleShowQuickAddMenuCustomizationModal(false);
    menuListModel.setQuickAddItemData(null);
    menuListModel.setCurrentAddToCartLoadingItemID(null);
  }
  return (
    <Actionsheet isOpen={Boolean(isOpen)} onClose={close}>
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

/** The sheet itself stays above the keyboard. */
const QuickAddModalBody = observer(function QuickAddModalBody({ type }: QuickAddModalProps) {
  const scroll = useRef<NativeScrollView>(null);
  useScrollToMissingChoice(type, scroll);
  const { isScrollEnabledFlag } = useDetailModel(type);
  return (
    <ScrollView
      bg="menuitemDetailScreenBackgroundColor"
      contentContainerStyle={styles.content}
      flex={1}
      keyboardShouldPersistTaps="handled"
      ref={scroll}
      scrollEnabled={isScrollEnabledFlag}
      showsVerticalScrollIndicator={false}
    >
      <MenuSummary type={type} />
    </ScrollView>
  );
});

/** Room for the bar that lies over the end. */
const styles = StyleSheet.create({ content: { flexGrow: 1, paddingBottom: 120 } });
