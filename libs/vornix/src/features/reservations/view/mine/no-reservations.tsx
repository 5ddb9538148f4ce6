import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { Button } from "vornix/ui/elements/button";
import { Center } from "vornix/ui/elements/center";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { useReservation } from "../../use-reservation";

interface NoReservationsProps {
  isLoading: boolean;
  onNewReservation: () => void;
}

/** The message that the guest's reservations are loading, or that there are none. */
export const NoReservations = observer(function NoReservations(props: NoReservationsProps) {
  const isInTabs = useReservation().isBottomTabsContainReservations();
  return (
    <VStack alignItems="center" px={6} py={16} space={6}>
      {props.isLoading ? (
        <Text color="role.muted" fontSize={16}>
          {t("reservation_text_loading.reservations", "Loading Reservations...")}
        </Text>
      ) : (
        <>
          <Sign isInTabs={isInTabs} />
          {isInTabs ? <Invitation /> : <NewReservation {...props} />}
        </>
      )}
    </VStack>
  );
});

const Sign = observer(function Sign({ isInTabs }: { isInTabs: boolean }) {
  const code = useStore().common.appAttributes?.currentConceptCode?.toUpperCase() ?? "";
  if (["UZ", "NQ"].includes(code)) {
    return (
      <Center
        bg="primary.100"
        borderColor="white"
        borderWidth={4}
        boxSize="80px"
        rounded="full"
        shadow={1}
      >
        <BrandIcon alt="" height={36} iconName="calendar-check" width={36} />
      </Center>
    );
  }
  const icon = <BrandIcon alt="" height={48} iconName="no-reservations" width={48} />;
  if (!isInTabs) return icon;
  return (
    <Center borderColor="noReservationBorder" borderWidth={1} boxSize="104px" rounded="full">
      {icon}
    </Center>
  );
});

const Invitation = () => (
  <VStack space={2}>
    <Text color="role.text" fontSize={16} fontWeight={700} textAlign="center">
      Make it an evening to remember.
    </Text>
    <Text color="role.muted" fontSize={14} lineHeight={20} textAlign="center">
      Select the 'RESERVE A TABLE' tab to make your next reservation
    </Text>
  </VStack>
);

const NewReservation = observer(function NewReservation(props: NoReservationsProps) {
  const isFilled = useStore().common.appAttributes?.currentConceptCode?.toUpperCase() === "UZ";
  return (
    <>
      <Text color="role.body" fontSize={16} textAlign="center">
        {t("reservation_text_no.upcoming.reservations", "No upcoming reservations were found.")}
      </Text>
      <Button
        alignSelf="stretch"
        borderColor="primary.100"
        onPress={props.onNewReservation}
        variant={isFilled ? "solid" : "outline"}
      >
        <Text variant="reservationMakeNewReservationCTA" {...(isFilled && { color: "white" })}>
          {t("reservation_text_make.new.reservation", "MAKE NEW RESERVATION")}
        </Text>
      </Button>
    </>
  );
});
