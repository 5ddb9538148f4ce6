import { observer } from "mobx-react-lite";
import { useState } from "react";
import { useStore } from "vornix/core/use-store";
import { InitialsCircle } from "vornix/features/account/profile/initials-circle";
import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { extraTouchArea } from "vornix/widgets/layout/touch-area";
import { contactProblem } from "../../booking/contact-problem";
import { useReservation } from "../../use-reservation";
import { ContactForm } from "./contact-form";

/**
 * The guest's contact data. If a signed-in guest's data is complete, a summary replaces the form at
 * first.
 */
export const ProfileCard = observer(function ProfileCard() {
  const { isLoggedIn, userProfile } = useStore().user;
  const reservation = useReservation();
  const { isReserveClicked, reservationModel: model } = reservation;
  const { firstName, lastName, email, phoneNumber } = model;
  const isFilledIn = Boolean(firstName && lastName && phoneNumber && email);
  const isComplete = isFilledIn && !contactProblem(reservation);
  // Signing in or pressing the reserve button closes a form that is complete at that moment. The
  // profile, which completes it, loads a moment after the sign-in.
  const occasion = `${isLoggedIn && userProfile?.userId} ${isReserveClicked}`;
  const [opening, setOpening] = useState({ occasion, isOpen: !isComplete });
  if (opening.occasion !== occasion) setOpening({ occasion, isOpen: !isComplete });

  return isLoggedIn && !opening.isOpen ? (
    <Summary onEdit={() => setOpening({ occasion, isOpen: true })} />
  ) : (
    <ContactForm />
  );
});

const Summary = observer(function Summary({ onEdit }: { onEdit: () => void }) {
  const { wineLocker } = useStore();
  const { isEditReservation, reservationModel: model } = useReservation();
  const isPhoneApp = useIsPhoneApp();
  const { firstName, lastName, email, phoneNumber, restAvailableSlotsError } = model;
  const isOfferedCall =
    isPhoneApp && Boolean(restAvailableSlotsError && wineLocker?.haveGuestDesignations());
  return (
    <HStack
      alignItems="center"
      bg="role.card"
      borderColor="reservationBorderColor"
      borderWidth={1}
      p={4}
      radiusValue={8}
      space={3}
      variant="borderRadiusValue"
    >
      <InitialsCircle />
      <VStack flex={1}>
        <Text color="role.text" fontWeight={500}>{`${firstName} ${lastName}`}</Text>
        <Text color="role.muted">{email}</Text>
        {phoneNumber ? <Text color="role.muted">{phoneNumber}</Text> : null}
      </VStack>
      {isEditReservation || isOfferedCall ? null : (
        <Pressable
          _disabled={{ opacity: 0.4 }}
          _pressed={{ opacity: 0.6 }}
          accessibilityLabel="Edit Contact Details"
          isDisabled={model.disableReservation}
          onPress={onEdit}
          role="button"
          {...extraTouchArea(14)}
        >
          <Text color="primary.100" fontSize={12} fontWeight={500} textTransform="uppercase">
            {t("reservation_text_edit", "Edit")}
          </Text>
        </Pressable>
      )}
    </HStack>
  );
});
