import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { usePageModel } from "../use-page-model";
import { Reservation } from "./reservation";
import { VisitButton } from "./visit-button";
import { WaitlistBtn } from "./waitlist-btn";

interface WaitlistProps {
  hideWaitlistSection?: boolean;
  /** Called instead of opening the restaurant's waitlist. */
  joinWaitlistHandler?: () => unknown;
  /** Hides the section in narrow windows. */
  isInBar?: boolean;
  /** The group's own pages pass this. It has no effect. */
  disableButton?: boolean;
}

/** The section for the waitlist or reservations. */
export const Waitlist = observer(function Waitlist(props: WaitlistProps) {
  const model = usePageModel();
  const isNarrow = useIsNarrow();
  const entry = useStore().joinWaitlist?.joinWaitlistModel;
  const { isInBar = model.isReservingInBar } = props;
  if (isNarrow && isInBar) return null;
  if (entry?.waitListId && !model.isReservationEnabled) return <AlreadyWaiting />;
  if (props.hideWaitlistSection) return null;
  const text = model.waitlistAndReservationAvailabilityDescription();
  return (
    <Box alignItems="center" pb={6} pt={5} px={4}>
      {text ? (
        <Text mb={4} variant="restaurantDetails_RestWaitlist_WaitlistAvailabilityDescText">
          {text}
        </Text>
      ) : null}
      {model.isReservationEnabled ? (
        <Reservation />
      ) : (
        <WaitlistBtn joinWaitlistHandler={props.joinWaitlistHandler} />
      )}
    </Box>
  );
});

const AlreadyWaiting = observer(function AlreadyWaiting() {
  const { joinWaitlist } = useStore();
  const { restaurantName, partySize } = joinWaitlist?.joinWaitlistModel ?? {};
  return (
    <Box alignItems="center" pb={6} pt={5} px={4} space={3}>
      <Text mb={0} variant="restaurantDetails_RestWaitlist_WaitlistAvailabilityDescText">
        {t("text.restdetails.waitlist.alreadyOnWaitlist", "You're already on the waitlist for ")}
        <Text variant="restaurantDetails_RestWaitlist_WaitlistAvailabilityRestName">
          {restaurantName}
        </Text>
      </Text>
      {partySize ? (
        <HStack alignItems="center" space={2}>
          <BrandIcon height={24} iconName="party-size" width={24} />
          <Text variant="restaurantDetails_RestWaitlist_WaitlistAvailabilityPartySize">
            {`${t("text.restdetails.waitlist.alreadyOnpartySize", "Party Size:")} `}
            <Text fontWeight={500}>{String(partySize)}</Text>
          </Text>
        </HStack>
      ) : null}
      <VisitButton onPress={() => joinWaitlist?.redirectToWaitlistConfirmation()}>
        {t("label.restdetails.waitlist.viewdetails", "View Details")}
      </VisitButton>
    </Box>
  );
});
