import { observer } from "mobx-react-lite";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { t } from "vornix/foundation/texts";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Modal } from "vornix/ui/overlay/modal";
import { ModalBody, ModalContent, ModalHeader } from "vornix/ui/overlay/modal-parts";
import { DialogCloseIcon } from "vornix/widgets/dialogs/dialog-close-icon";
import { KVButton } from "vornix/widgets/kv/kv-button";
import { toGoLink } from "./to-go-link";

interface EmptyCartMessageModalProps {
  isOpen: boolean;
  onClose: () => void;
}

/** Asks a guest with an empty cart which type of order to start. */
export const EmptyCartMessageModal = observer(function EmptyCartMessageModal({
  isOpen,
  onClose,
}: EmptyCartMessageModalProps) {
  const menuList = useMenuList();
  const button = { _text: { textTransform: "uppercase" }, onPress: () => onClose() } as const;
  return (
    <Modal isOpen={isOpen} onClose={() => onClose()}>
      <ModalContent maxW={{ base: "314px", md: "420px" }}>
        <ModalHeader bg="emptyCartHeaderBgColor" pb={4}>
          <Text color="modalTextColor" fontSize={18} textAlign="center" variant="title">
            Your cart is empty
          </Text>
        </ModalHeader>
        <DialogCloseIcon dialog="empty cart message modal" iconName="close" onPress={onClose} />
        <ModalBody py={5} space={4}>
          <Text color="modalTextColor" textAlign="center">
            What type of order would you like to start?
          </Text>
          <VStack space={3}>
            <KVButton.Solid
              {...button}
              {...toGoLink(menuList)}
              dataLinkInfo="cart | switch order togo"
            >
              {t("button.cart.switch_order_togo")}
            </KVButton.Solid>
            <KVButton.Solid
              {...button}
              dataLinkInfo="cart | switch order to gift card"
              href={menuList.cartModel.emptyCartSwitchGiftCardsUrl}
            >
              {t("button.cart.switch_order_gift_card")}
            </KVButton.Solid>
          </VStack>
        </ModalBody>
      </ModalContent>
    </Modal>
  );
});
