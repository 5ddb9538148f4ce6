import { observer } from "mobx-react-lite";
import { useEffect, useRef } from "react";
import { useStore } from "vornix/core/use-store";
import { Box } from "vornix/ui/elements/box";
import { Center } from "vornix/ui/elements/center";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { useRouter } from "vornix/widgets/hooks/use-router";
import { useTabFocus } from "vornix/widgets/hooks/use-tab-focus";
import { TryAgain } from "vornix/widgets/small/try-again";
import { useWaitlist } from "../use-waitlist";
import { EstimatedWaitTime } from "../view/form/estimated-wait-time";
import { FormComponent } from "../view/form/form-component";
import { ChangeLocation, MapComponent } from "../view/form/map-component";
import { NumberOfGuests } from "../view/form/number-of-guests";
import { WaitTimeInfo } from "../view/form/wait-time-info";
import { FormSkeleton } from "../view/join/join-waitlist-skeleton";
import { useGuest } from "../view/join/use-guest";
import { useWaitTimes } from "../view/join/use-wait-times";
import { Columns } from "./columns";
import { Promotion } from "./promotion";
import { StickyCTAButtons } from "./sticky-cta-buttons";

/** The web page for joining the waitlist of the chosen restaurant. */
export const JoinWaitlist = observer(function JoinWaitlist() {
  const { isWaitlistError, shouldDisableJoinWL } = useWaitlist();
  const isNarrow = useIsNarrow();
  const { replace } = useRouter();
  const { isKnown, isLoading, load } = useWaitTimes();
  useGuest(() => replace("/wait-list/confirmation"));
  // The wait times may have changed while another tab was open.
  useTabFocus(load);
  usePartySizeInUrl();
  if (!isKnown) {
    return isLoading ? (
      <FormSkeleton />
    ) : (
      <Center flex={1} py={10}>
        <TryAgain
          onTryAgain={load}
          text="Choose a restaurant that has a waitlist, or try once more."
          title="We can't show the waitlist"
        >
          <ChangeLocation />
        </TryAgain>
      </Center>
    );
  }
  return (
    <Box bg="joinWaitlistBackgroundColor" flex={1}>
      <Promotion />
      <Box flex={1}>
        <Columns
          left={
            <>
              <MapComponent />
              {isWaitlistError ? null : <NumberOfGuests />}
              <EstimatedWaitTime />
              {isNarrow && !isWaitlistError ? <WaitTimeInfo /> : null}
            </>
          }
          right={<FormComponent isFormDisabled={shouldDisableJoinWL} />}
        />
      </Box>
      <StickyCTAButtons />
    </Box>
  );
});

/** Keeps the party size in the URL, so that it survives a reload. */
function usePartySizeInUrl() {
  const { platformUtil } = useStore();
  const { joinWaitlistModel: model } = useWaitlist();
  const { maxPartySize, partySize, restaurantDetail } = model;
  const kept = useRef(Number(useRouter().query.party));
  useEffect(() => {
    if (!restaurantDetail || !partySize) return;
    const size = kept.current;
    kept.current = 0;
    if (Number.isInteger(size) && size > 0 && size <= maxPartySize) model.partySize = size;
    else if (partySize !== restaurantDetail.partySizeInfo?.restDefaultPartySize) {
      platformUtil.addUrlParam("party", String(partySize));
    } else platformUtil.removeUrlParam("party");
  }, [maxPartySize, model, partySize, platformUtil, restaurantDetail]);
}
