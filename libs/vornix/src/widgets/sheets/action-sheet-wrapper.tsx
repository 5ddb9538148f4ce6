import { Actionsheet, ActionsheetContent } from "vornix/ui/overlay/actionsheet";
import { type ActionSheetProps, SheetCloseIcon } from "./action-sheet-frame";

export function ActionSheetWrapper(props: ActionSheetProps) {
  const { isOpen, onClose, title, renderContent, showCloseIcon, closeIconStyles } = props;
  return (
    <Actionsheet isOpen={isOpen} onClose={() => onClose()}>
      <ActionsheetContent
        _web={props.webActionsheetStyles}
        bg="profileScreenMainModalBackgroundColor"
        hasHandle={false}
        variant="topRounded"
        {...props.contentProps}
      >
        {showCloseIcon && <SheetCloseIcon closeIconStyles={closeIconStyles} onClose={onClose} />}
        {title}
        {renderContent}
      </ActionsheetContent>
    </Actionsheet>
  );
}
