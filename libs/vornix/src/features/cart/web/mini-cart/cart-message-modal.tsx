import type { ReactNode } from "react";
import { DecisionModal } from "vornix/features/cart/view/dialogs/decision-modal";
import { Button } from "vornix/ui/elements/button";
import { TrackComp } from "vornix/widgets/tracking/track-comp";

interface CartMessageModalProps {
  title: string;
  isOpen: boolean;
  onClose: () => void;
  children: ReactNode;
}

const name = "cart message modal";

export const CartMessageModal = ({ children, onClose, ...modal }: CartMessageModalProps) => (
  <DecisionModal
    {...modal}
    closeIcon="close-icon-black"
    dialog={name}
    onClose={onClose}
    onDismiss={() => onClose()}
  >
    {children}
    <TrackComp dataLinkInfo={`${name} | close button`}>
      <Button _text={{ textTransform: "uppercase" }} onPress={() => onClose()}>
        Got it
      </Button>
    </TrackComp>
  </DecisionModal>
);
