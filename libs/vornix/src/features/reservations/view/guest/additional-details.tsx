import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { TwoRadioButtons } from "vornix/widgets/dates/two-radio-buttons";
import { useReservation } from "../../use-reservation";
import { SectionHeading } from "../section-heading";
import { DOB } from "./dob";
import { GeneralInfo } from "./general-info";
import { ProfileCard } from "./profile-card";
import { SpecialRequest } from "./special-request";
import { StaticText } from "./static-text";
import { useHasQuestions } from "./use-has-questions";

/** The second part of the form: contact data, special requests and further questions. */
export const AdditionalDetails = observer(function AdditionalDetails() {
  const { isApp, reservationModel: model, appAttributes } = useReservation();
  useFormStart();
  const seating = "reservation_text_special_requests_seating.reservation";
  const seatingNote = t(seating, "", [model.getRestContactInfo()]);
  return (
    <VStack space={5}>
      <SectionHeading variant="reservationAddDetailsHeading">
        {t("reservation_text_heading.additional.details", "Additional Details")}
      </SectionHeading>
      <VStack px={4} space={5}>
        <ProfileCard />
        <SpecialRequest />
        {seatingNote ? (
          <Text color="reservationNotHoveredText" fontSize={14} lineHeight={20}>
            {seatingNote}
          </Text>
        ) : null}
        <Purpose />
        <GeneralInfo />
        {appAttributes?.dOBMandatoryonSignup && model.eclubOption ? <DOB /> : null}
        {isApp ? <StaticText /> : null}
      </VStack>
    </VStack>
  );
});

const Purpose = observer(function Purpose() {
  const { reservationModel: model } = useReservation();
  const choose = (isBusiness: boolean) => () => {
    model.reservationTypeIsBusiness = isBusiness;
  };
  if (!useHasQuestions()) return null;
  const title = t("reservation_text_reservation.for", "The Reservation is for");
  return (
    <VStack accessibilityLabel={title} role="radiogroup" space={3}>
      <Text variant="topUnitPaddingText">{title}</Text>
      <Box maxW="260px">
        <TwoRadioButtons
          firstName="Business"
          firstOnPress={choose(true)}
          firstValue={model.reservationTypeIsBusiness === true}
          secondName="Pleasure"
          secondOnPress={choose(false)}
          secondValue={model.reservationTypeIsBusiness === false}
        />
      </Box>
    </VStack>
  );
});

/** Reports the start of the form to analytics when one of its text fields changes. */
function useFormStart() {
  const reservation = useReservation();
  const { firstName, lastName, email, phoneNumber, specialRequestsText, dob } =
    reservation.reservationModel;
  const typed = JSON.stringify([firstName, lastName, email, phoneNumber, specialRequestsText, dob]);
  const [first] = useState(typed);
  useEffect(() => {
    if (typed !== first) reservation.dispatchReservationFormStartEvent();
  }, [reservation, typed, first]);
}
