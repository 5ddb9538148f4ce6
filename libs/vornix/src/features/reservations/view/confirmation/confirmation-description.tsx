import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { t } from "vornix/foundation/texts";
import { Center } from "vornix/ui/elements/center";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { useReservation } from "../../use-reservation";

/** Thanks the guest, and shows where the confirmation e-mail was sent. */
export const ConfirmationDescription = observer(function ConfirmationDescription() {
  const reservation = useReservation();
  const { firstName, email } = reservation.reservationModel;
  useEffect(() => {
    reservation.dispatchReservationConfirmationEvent();
  }, [reservation]);
  return (
    <VStack
      alignItems="center"
      bg="reservationPopupBgColor"
      borderColor="reservationBorderColor"
      borderWidth={1}
      pb={5}
      pt={12}
      px={5}
      radiusValue={8}
      space={4}
      variant="borderRadiusValue"
    >
      <Center
        bg="primary.100"
        borderColor="reservationPopupBgColor"
        borderWidth={4}
        boxSize="72px"
        position="absolute"
        rounded="full"
        top="-36px"
      >
        <BrandIcon alt="" height={32} iconName="calendar-check" width={32} />
      </Center>
      <Text role="heading" variant="reservationThankyouConfirmationText">
        {t(
          "reservation_text_thankyou.reservation.confirmed",
          `Thank you ${firstName}! Your reservation has been confirmed`,
          [firstName],
        )}
      </Text>
      <VStack maxW="100%">
        <Text variant="reservationThankyouConfirmationSubText">
          {t("reservation_text_confirmation.email.sent", "A confirmation email has been sent to")}
        </Text>
        <Text variant="reservationThankyouConfirmationSubText">{email}</Text>
      </VStack>
    </VStack>
  );
});
