import { observer } from "mobx-react-lite";
import { useState } from "react";
import { emailAddress } from "vornix/core/account/account-rules";
import { t } from "vornix/foundation/texts";
import { Button } from "vornix/ui/elements/button";
import { Center } from "vornix/ui/elements/center";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { FormControl, FormControlErrorMessage } from "vornix/ui/form/form-control";
import { useSubmitLock } from "vornix/widgets/hooks/use-submit-lock";
import { FloatingLabelInput } from "vornix/widgets/inputs/floating-label-input";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { useReservation } from "../../use-reservation";

const wrongAddress = "Please enter a valid email";

/** Mails the list of reservations to a guest who isn't signed in. */
export const ReviewReservations = observer(function ReviewReservations() {
  const reservation = useReservation();
  const { reservationModel: model } = reservation;
  const { isBusy, once } = useSubmitLock();
  const [isTouched, setIsTouched] = useState(false);
  const [hasResult, setHasResult] = useState(false);
  const address = model.reviewReservationsEmail;
  const isValid = address !== "" && emailAddress().isValidSync(address);

  const lookUp = () =>
    once(async () => {
      setHasResult(false);
      if (isValid) setHasResult(Boolean(await reservation.sendNotification()));
    });
  return (
    <VStack px={4} py={6} space={5}>
      <VStack space={2}>
        <Text role="heading" variant="reservationsReviewReservationsText">
          {t("reservation_text_review.reservations", "Review Reservations")}
        </Text>
        <Text color="role.muted" fontSize={14} lineHeight={20}>
          {t(
            "reservation_text_list.upcoming.reservations",
            "Enter the email address used for the reservation to view a listing of upcoming reservations",
          )}
        </Text>
      </VStack>
      {hasResult ? <Result /> : null}
      <FormControl isInvalid={isTouched && address !== "" && !isValid}>
        <FloatingLabelInput
          autoCapitalize="none"
          autoComplete="email"
          autoCorrect={false}
          borderColor="themeSectionSeparator"
          clearButtonMode="while-editing"
          isRequired
          keyboardType="email-address"
          label="Email Address*"
          onChangeText={(typed) => {
            model.reviewReservationsEmail = typed.trim();
            setIsTouched(true);
            setHasResult(false);
          }}
          onFocus={() => setHasResult(false)}
          onSubmitEditing={lookUp}
          returnKeyType="done"
          value={address}
          variant="underlined"
        />
        <FormControlErrorMessage>{wrongAddress}</FormControlErrorMessage>
      </FormControl>
      <Button isDisabled={!isValid || isBusy} onPress={lookUp}>
        {t("reservation_text_look.up.reservation", "LOOK UP YOUR RESERVATION")}
      </Button>
    </VStack>
  );
});

const Result = observer(function Result() {
  const { lookupReservationErrorResp: error } = useReservation().reservationModel;
  if (error) {
    return (
      <Text accessibilityLiveRegion="polite" color="reservationInputErrorColor">
        {error}
      </Text>
    );
  }
  return (
    <HStack accessibilityLiveRegion="polite" alignItems="center" space={2}>
      <Center bg="role.success" boxSize="20px" rounded="full">
        <BrandIcon alt="" height={12} iconName="tick-white" width={12} />
      </Center>
      <Text color="role.body">
        {t("reservation_text_email.sent.successfully", "Email Sent Successfully")}
      </Text>
    </HStack>
  );
});
