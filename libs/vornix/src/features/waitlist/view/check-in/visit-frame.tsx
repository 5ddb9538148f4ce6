import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { Box } from "vornix/ui/elements/box";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { WCACFooter } from "../details/wcac-footer";
import { LeaveWaitlistModal } from "./dialogs/leave-waitlist-modal";
import { useVisit } from "./use-visit";

interface VisitFrameProps {
  /** The screen's bottom inset. */
  bottom?: number;
  /** Called when the guest has confirmed that they want to leave the line. */
  leave: () => unknown;
  children: ReactNode;
}

/** Scrolling content above a footer with buttons. */
export const VisitFrame = observer(function VisitFrame({
  bottom,
  leave,
  children,
}: VisitFrameProps) {
  const { waitListVisibilityModel: model } = useVisit();
  return (
    <Box flex={1}>
      <ScrollView flex={1} showsVerticalScrollIndicator={false}>
        {children}
      </ScrollView>
      <WCACFooter
        bottom={bottom}
        isEditWaitlistEnabled={false}
        isPdfMenuEnabled={Boolean(model.pdfMenuUrl)}
        leaveTheLine={() => {
          model.showLeaveWaitlistModal = true;
        }}
        pdfMenuUrl={model.pdfMenuUrl}
        shareStatus={() => model.shareRestInfo()}
        showShareButton
      />
      <LeaveWaitlistModal
        isOpen={model.showLeaveWaitlistModal}
        onCancelPress={() => {
          model.showLeaveWaitlistModal = false;
        }}
        onContinuePress={leave}
      />
    </Box>
  );
});
