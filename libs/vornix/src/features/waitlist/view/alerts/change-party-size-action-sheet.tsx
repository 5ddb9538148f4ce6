import { Divider } from "vornix/ui/elements/divider";
import { HStack } from "vornix/ui/elements/stack";
import { Actionsheet, ActionsheetContent } from "vornix/ui/overlay/actionsheet";
import { SheetCloseIcon } from "vornix/widgets/sheets/action-sheet-frame";
import { SheetTitle } from "vornix/widgets/sheets/sheet-title";
import { JoinWaitlistNumberOfGuests } from "./join-waitlist-number-of-guests";

interface ChangePartySizeActionSheetProps {
  isOpen: boolean;
  onClose: () => void;
}

const title = "Change Party Size";

export const ChangePartySizeActionSheet = ({
  isOpen,
  onClose,
}: ChangePartySizeActionSheetProps) => (
  <Actionsheet isOpen={isOpen} onClose={() => onClose()}>
    <ActionsheetContent hasHandle={false} px={0}>
      <HStack alignItems="center" justifyContent="space-between" px={4} py={3}>
        <SheetTitle color="role.heading" flex={1} fontSize={18} variant="title">
          {title}
        </SheetTitle>
        <SheetCloseIcon onClose={onClose} />
      </HStack>
      <Divider />
      <JoinWaitlistNumberOfGuests editingPartySize onClose={onClose} />
    </ActionsheetContent>
  </Actionsheet>
);
