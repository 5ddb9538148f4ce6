import { Component, type ReactNode } from "react";
import { Box } from "vornix/ui/elements/box";
import { TryAgain } from "vornix/widgets/small/try-again";

/** Shows a message with a reload button if its content fails to render or to load. */
export class PageErrorBoundary extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(failure: unknown) {
    console.error(failure);
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return (
      <Box alignSelf="center" flex={1} maxWidth="480px" py={16} width="100%">
        <TryAgain
          onTryAgain={() => location.reload()}
          text="It may be the connection. Please try again."
          title="This page can't be shown"
        />
      </Box>
    );
  }
}
