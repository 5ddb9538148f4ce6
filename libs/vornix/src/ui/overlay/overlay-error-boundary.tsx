import { Component, type ReactNode } from "react";
import { Button } from "../elements/button";
import { Text } from "../elements/text";
import { Modal } from "./modal";
import { ModalBody, ModalCloseButton, ModalContent, ModalFooter, ModalHeader } from "./modal-parts";

export interface OverlayErrorBoundaryProps {
  children?: ReactNode;
  /**
   * Whether the overlay is open. The error message is shown only while it is. Opening the overlay
   * again retries.
   */
  isOpen?: boolean;
  /** Called when the guest closes the error message. */
  onClose?: () => void;
}

/**
 * The error boundary of overlays. Shows a message that the guest can close, and keeps the screen
 * beneath.
 */
export class OverlayErrorBoundary extends Component<OverlayErrorBoundaryProps> {
  override state = { hasFailed: false, isClosed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(failure: unknown) {
    // In the app, the console is redirected to the crash reporter.
    console.error(failure);
  }

  override componentDidUpdate(before: OverlayErrorBoundaryProps) {
    if (this.state.hasFailed && this.props.isOpen && !before.isOpen) {
      this.setState({ hasFailed: false, isClosed: false });
    }
  }

  private readonly close = () => {
    this.setState({ isClosed: true });
    this.props.onClose?.();
  };

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    const { isOpen = true } = this.props;
    return (
      <Modal isOpen={isOpen && !this.state.isClosed} onClose={this.close}>
        <ModalContent>
          <ModalHeader>This can't be shown</ModalHeader>
          <ModalBody>
            <Text textAlign="center">It may be the connection. Please try again.</Text>
          </ModalBody>
          <ModalFooter>
            <Button onPress={() => this.setState({ hasFailed: false })}>Try again</Button>
          </ModalFooter>
          <ModalCloseButton />
        </ModalContent>
      </Modal>
    );
  }
}
