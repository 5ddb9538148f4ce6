import { type ReactNode, useState } from "react";
import { Box } from "vornix/ui/elements/box";
import type { Color } from "vornix/ui/style/style-types";
import { ModalWrapper } from "vornix/widgets/dialogs/modal-wrapper";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { ActionSheetView } from "vornix/widgets/sheets/action-sheet-view";
import { ActionSheetViewHeader } from "vornix/widgets/sheets/action-sheet-view-header";

interface AccountFrameProps {
  isOpen: boolean;
  onClose: () => void;
  title: string;
  headerColor?: Color;
  bodyColor?: Color;
  /** The dialog's height, for content that scrolls by itself. */
  height?: string;
  children: ReactNode;
}

/** A sheet in narrow windows, and a dialog in wide ones. */
export function AccountFrame(props: AccountFrameProps) {
  const { isOpen, onClose, title, headerColor, bodyColor = "role.card", height, children } = props;
  const isNarrow = useIsNarrow();
  const [isSheet, setIsSheet] = useState(isNarrow);
  // Doesn't change while it is open: that would remount the form, which then clears its fields.
  if (!isOpen && isSheet !== isNarrow) setIsSheet(isNarrow);
  if (isSheet) {
    return (
      <ActionSheetView
        contentProps={{ bg: bodyColor, p: 0 }}
        isOpen={isOpen}
        onClose={onClose}
        renderContent={children}
        title={
          <ActionSheetViewHeader
            backgroundColor={headerColor}
            iconName="overlay-header-close"
            onClose={onClose}
            textVariant="sheetTitle"
            titleText={title}
          />
        }
      />
    );
  }
  return (
    <ModalWrapper
      bodyStyles={{ bg: bodyColor, p: 0 }}
      header={title}
      headerContentStyles={{ bg: headerColor }}
      isOpen={isOpen}
      onClose={onClose}
      showDivider
    >
      <Box height={height}>{children}</Box>
    </ModalWrapper>
  );
}
