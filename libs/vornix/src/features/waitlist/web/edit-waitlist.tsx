import { observer } from "mobx-react-lite";
import { type ReactNode, useEffect, useState } from "react";
import { useStore } from "vornix/core/use-store";
import { inBackground } from "vornix/foundation/guards/in-background";
import { Box } from "vornix/ui/elements/box";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { VStack } from "vornix/ui/elements/stack";
import { Overlay } from "vornix/ui/overlay/overlay";
import { BackControl } from "vornix/widgets/headers/web/back-control";
import { HomeLogo } from "vornix/widgets/headers/web/home-link";
import { PageBar } from "vornix/widgets/headers/web/page-bar";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { IconButton } from "vornix/widgets/small/icon-button";
import { useWaitlist } from "../use-waitlist";
import { LeaveTheLine } from "../view/edit/leave-the-line";
import { StickyCTAButtons } from "../view/edit/sticky-cta-buttons";
import { EstimatedWaitTime } from "../view/form/estimated-wait-time";
import { FormComponent } from "../view/form/form-component";
import { MapComponent } from "../view/form/map-component";
import { NumberOfGuests } from "../view/form/number-of-guests";
import { WaitTimeInfo } from "../view/form/wait-time-info";
import { useCloseWithoutEntry } from "../view/use-close-without-entry";
import { Columns } from "./columns";
import { LeaveDialog } from "./leave-the-line-confirmation-modal";
import { Promotion } from "./promotion";

/** The web page for changing the entry or leaving the line. */
export const EditWaitlist = observer(function EditWaitlist() {
  const waitlist = useWaitlist();
  const { shouldDisableJoinWL } = waitlist;
  const isNarrow = useIsNarrow();
  const [isLeaving, setIsLeaving] = useState(false);
  const close = () => waitlist.redirectToWaitlistConfirmation();
  useCloseWithoutEntry(close);
  useOpening();
  const leave = <LeaveTheLine onPress={() => setIsLeaving(true)} />;
  return (
    <FullWindow close={close}>
      <ScrollView flex={1}>
        <Promotion />
        <Columns
          left={
            <>
              <MapComponent hideChangeLocation />
              <NumberOfGuests isEditWaitlist />
              <EstimatedWaitTime isEditWaitlist />
              {isNarrow ? <WaitTimeInfo /> : leave}
            </>
          }
          right={<FormComponent hideCheckBox isEditWaitlist isFormDisabled={shouldDisableJoinWL} />}
        />
      </ScrollView>
      <Box bg="role.card" py={3} shadow={14}>
        <Box alignSelf="center" maxWidth="600px" width="100%">
          <StickyCTAButtons onCancel={close} />
        </Box>
        {isNarrow ? leave : null}
      </Box>
      <LeaveDialog close={() => setIsLeaving(false)} isOpen={isLeaving} />
    </FullWindow>
  );
});

function useOpening() {
  const { common, platformUtil } = useStore();
  const waitlist = useWaitlist();
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once on mount
  useEffect(() => {
    inBackground(waitlist.getEditWaitlistData());
    const brand = common.appAttributes?.concept?.conceptCode?.toLowerCase() ?? "";
    const pageName = `${brand}|edit waitlist`;
    platformUtil.dispatchEvent("AnalyticsEvent", "PageView", { pageName });
  }, []);
}

/** A dialog that fills the window and has its own header. */
function FullWindow({ close, children }: { close: () => void; children: ReactNode }) {
  const waitlist = useWaitlist();
  return (
    <Overlay isOpen>
      <VStack
        accessibilityLabel="Edit Waitlist"
        aria-modal
        bg="joinWaitlistBackgroundColor"
        flex={1}
        role="dialog"
        tabIndex={-1}
      >
        <PageBar
          left={<BackControl onPress={() => inBackground(waitlist.redirectToRestDetails())} />}
          right={
            <IconButton
              iconColor="pageHeaderText"
              iconName="overlay-header-close"
              iconSize={20}
              label="Close"
              onPress={close}
            />
          }
        >
          <HomeLogo />
        </PageBar>
        {children}
      </VStack>
    </Overlay>
  );
}
