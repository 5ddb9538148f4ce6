import { ErrorPopup } from "./error-popup";

interface UserLoginPopUpProps {
  isOpen: boolean;
  bodyData?: string;
  primaryButtonText?: string;
  primaryButtonAction: () => void;
  onClose: () => void;
}

export const UserLoginPopUp = (props: UserLoginPopUpProps) => (
  <ErrorPopup
    confirmText={props.primaryButtonText ?? "LOGIN"}
    dualButtons
    handleCancel={props.onClose}
    handleConfirm={props.primaryButtonAction}
    isOpen={props.isOpen}
    popupDetails={{ subTitle: props.bodyData ?? "Login to continue." }}
  />
);
