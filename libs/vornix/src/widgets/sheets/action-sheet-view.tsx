import { observer } from "mobx-react-lite";
import { Box } from "vornix/ui/elements/box";
import { Actionsheet, ActionsheetContent } from "vornix/ui/overlay/actionsheet";
import type { StyleRecord } from "vornix/ui/style/style-types";
import { useHeaderHeight } from "../hooks/use-header-height";
import { useIsPhoneApp } from "../hooks/use-is-phone-app";
import { type ActionSheetProps, SheetCloseIcon } from "./action-sheet-frame";

interface ActionSheetViewProps extends ActionSheetProps {
  /** Styles the box around the content on the web site. */
  webBoxProps?: StyleRecord;
}

/** A sheet. On web pages, it is by default as high as the window below the header. */
export const ActionSheetView = observer(function ActionSheetView(props: ActionSheetViewProps) {
  const { isOpen, onClose, title, renderContent, showCloseIcon, closeIconStyles } = props;
  const isPhoneApp = useIsPhoneApp();
  // Not `useWindowDimensions()`, whose height shrinks while a phone's keyboard is open.
  const height = `calc(100dvh - ${useHeaderHeight()})`;
  const page = { height, overflow: "hidden", width: "100%" };
  return (
    <Actionsheet isOpen={isOpen} onClose={() => onClose()}>
      <ActionsheetContent
        hasHandle={false}
        {...(isPhoneApp ? {} : { ...page, ...props.webActionsheetStyles })}
        {...props.contentProps}
      >
        {showCloseIcon && <SheetCloseIcon closeIconStyles={closeIconStyles} onClose={onClose} />}
        {title}
        {isPhoneApp ? (
          renderContent
        ) : (
          <Box flexShrink={1} height="100%" width="100%" {...props.webBoxProps}>
            {renderContent}
          </Box>
        )}
      </ActionsheetContent>
    </Actionsheet>
  );
});
