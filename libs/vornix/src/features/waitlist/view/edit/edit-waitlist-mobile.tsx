import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { Keyboard } from "react-native";
import { inBackground } from "vornix/foundation/guards/in-background";
import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { FormScrollView } from "vornix/widgets/scrollers/form-scroll-view";
import { useWaitlist } from "../../use-waitlist";
import { LeaveAlert } from "../alerts/leave-alert";
import { WaitlistHeader } from "../details/waitlist-header";
import { WineWhileYouWait } from "../details/wine-while-you-wait";
import { EstimatedWaitTime } from "../form/estimated-wait-time";
import { FormComponent } from "../form/form-component";
import { MapComponent } from "../form/map-component";
import { NumberOfGuests } from "../form/number-of-guests";
import { WaitTimeInfo } from "../form/wait-time-info";
import { useCloseWithoutEntry } from "../use-close-without-entry";
import { LeaveTheLine } from "./leave-the-line";
import { StickyCTAButtons } from "./sticky-cta-buttons";

/** The app's page for changing the entry or leaving the line. */
export const EditWaitlistMobile = observer(function EditWaitlistMobile({
  goBack,
}: {
  goBack: () => void;
}) {
  const waitlist = useWaitlist();
  const { joinWaitlistModel: model, shouldDisableJoinWL } = waitlist;
  const [isLeaving, setIsLeaving] = useState(false);
  const { bottom } = useInsets();
  useCloseWithoutEntry(goBack);
  useEffect(() => {
    inBackground(waitlist.getEditWaitlistData());
    // Discards input that hasn't been sent.
    return () => inBackground(waitlist.getWaitlist());
  }, [waitlist]);
  return (
    <Box bg="joinWaitlistBackgroundColor" flex={1}>
      <WaitlistHeader closeFunction={goBack} title="Edit Waitlist" />
      <Divider />
      <FormScrollView
        bounces={false}
        contentContainerStyle={spaced}
        footer={
          <Box bg="role.card" pb={`${bottom || 5}px`} pt={1} shadow={5}>
            <StickyCTAButtons onCancel={goBack} />
            <LeaveTheLine onPress={() => setIsLeaving(true)} />
          </Box>
        }
        onScrollEndDrag={() => Keyboard.dismiss()}
      >
        {model.showWWYWBanner ? (
          <Box mt={-4}>
            <WineWhileYouWait webAheadPromoMessage={model.webAheadPromoMessage} />
          </Box>
        ) : null}
        <MapComponent hideChangeLocation linksToMap />
        <NumberOfGuests isEditWaitlist />
        <EstimatedWaitTime isEditWaitlist />
        <WaitTimeInfo />
        <FormComponent hideCheckBox isFormDisabled={shouldDisableJoinWL} />
      </FormScrollView>
      <LeaveAlert isOpen={isLeaving} onClose={() => setIsLeaving(false)} />
    </Box>
  );
});

const spaced = { gap: 24, paddingVertical: 16 } as const;
