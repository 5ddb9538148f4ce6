import { observer } from "mobx-react-lite";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { SidePanel } from "vornix/widgets/sheets/side-panel";
import { CartBody, type CartMessages } from "./cart-body";
import { MiniCartHeader } from "./mini-cart-header";

interface CartPanelProps extends CartMessages {
  isOpen: boolean;
  onClose: () => void;
  onAddMore: () => void;
}

export const CartPanel = observer(function CartPanel(props: CartPanelProps) {
  const { isOpen, onClose, ...body } = props;
  const { orderSettingsModel } = useMenuList();
  const openTimes = () => {
    orderSettingsModel.showTimeSidebar = true;
  };
  return (
    <SidePanel isOpen={isOpen} label="Cart" onClose={onClose}>
      <MiniCartHeader onClosePress={onClose} onPress={openTimes} />
      <CartBody {...body} />
    </SidePanel>
  );
});
