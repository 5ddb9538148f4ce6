import { observer } from "mobx-react-lite";
import { useState } from "react";
import type { Reservation as ReservationRecord } from "vornix/api/types/reservation-types";
import { inBackground } from "vornix/foundation/guards/in-background";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useSubmitLock } from "vornix/widgets/hooks/use-submit-lock";
import { TryAgain } from "vornix/widgets/small/try-again";
import { useReservation } from "../../use-reservation";
import { beginChange } from "../begin-change";
import { CancelDialog, EditDialog } from "../change-dialogs";
import { clearLastBooking } from "../clear-last-booking";
import { Card } from "./card";
import { NoReservations } from "./no-reservations";
import { useReservations } from "./use-reservations";

/** The reservations of a signed-in guest. */
export const ReservationsList = observer(function ReservationsList(props: {
  onNewReservation: () => void;
}) {
  const { reservationModel: model } = useReservation();
  const { upcoming, previous, hasFailed, isLoading, load } = useReservations();
  const [question, setQuestion] = useState<Question>();
  if (!upcoming.length && !previous.length) {
    return hasFailed ? (
      <Box minH="360px" py={10}>
        <TryAgain
          onTryAgain={load}
          text="They are safe with the restaurant. Please try again in a moment."
          title="We can't show your reservations"
        />
      </Box>
    ) : (
      <NoReservations isLoading={isLoading} {...props} />
    );
  }
  return (
    <Box bg="reservationsCardsBodyBg" flexGrow={1}>
      {model.reservationListTopBanner ? (
        <Box bg="primary.100" px={4} py={3}>
          <Text color="white" fontSize={20} fontWeight={600}>
            Reservation Details
          </Text>
        </Box>
      ) : null}
      <VStack p={4} space={6}>
        <Cards
          ask={setQuestion}
          reservations={upcoming}
          title={t("reservation_text_upcoming", "Upcoming")}
        />
        <Cards reservations={previous} title={t("reservation_cta_calendar.previous", "Previous")} />
      </VStack>
      <Questions close={() => setQuestion(undefined)} question={question} />
    </Box>
  );
});

/** The action that the guest has to confirm, and its reservation. */
interface Question {
  about: "cancel" | "edit";
  reservation: ReservationRecord;
}

interface CardsProps {
  title: string;
  reservations: readonly ReservationRecord[];
  /** Opens the dialog to confirm an action. Without this callback, the cards have no actions. */
  ask?: (question: Question) => void;
}

function Cards({ title, reservations, ask }: CardsProps) {
  if (!reservations.length) return null;
  return (
    <VStack space={3}>
      <Text pb={0} role="heading" variant="reservationListHeaderUpcoming">
        {title}
      </Text>
      {reservations.map((reservation) => (
        <Card
          key={reservation.confirmationNumber}
          onCancel={() => ask?.({ about: "cancel", reservation })}
          onEdit={() => ask?.({ about: "edit", reservation })}
          pastReservation={!ask}
          res={reservation}
        />
      ))}
    </VStack>
  );
}

function Questions({ question, close }: { question?: Question; close: () => void }) {
  const store = useReservation();
  const { isBusy, once } = useSubmitLock();
  const cancel = async ({ confirmationNumber, userDetail }: ReservationRecord) => {
    // Without the last booking's number, its requests would pass for those of a new reservation.
    clearLastBooking(store);
    store.reservationModel.turnTo(confirmationNumber);
    store.reservationModel.email = userDetail?.email ?? "";
    await store.cancelReservation(false);
    close();
  };
  const edit = (reservation: ReservationRecord) => {
    inBackground(beginChange(store, reservation));
    close();
  };
  return (
    <>
      <CancelDialog
        isBusy={isBusy}
        isOpen={question?.about === "cancel"}
        onClose={close}
        onConfirm={() => question && once(() => cancel(question.reservation))}
      />
      <EditDialog
        isOpen={question?.about === "edit"}
        onClose={close}
        onConfirm={() => question && once(() => edit(question.reservation))}
      />
    </>
  );
}
