import { observer } from "mobx-react-lite";
import { useState } from "react";
import type { IconName } from "vornix/assets/icon-names";
import { useStore } from "vornix/core/use-store";
import { siteAddress } from "vornix/features/menu/site-address";
import { inBackground } from "vornix/foundation/guards/in-background";
import { Divider } from "vornix/ui/elements/divider";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import type { useSubmitLock } from "vornix/widgets/hooks/use-submit-lock";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { useReservation } from "../../use-reservation";
import { ReservationConfirmationModals } from "./reservation-confirmation-modals";

interface ConfirmationActionsProps {
  /** The reservation that the screen shows. Defaults to the one in the model. */
  confirmationNumber?: string | null;
  lock: ReturnType<typeof useSubmitLock>;
}

/**
 * Buttons to change or cancel the reservation, and to open the menu or the guest's reservations.
 */
export const ConfirmationActions = observer(function ConfirmationActions({
  confirmationNumber,
  lock,
}: ConfirmationActionsProps) {
  const { platformUtil } = useStore();
  const reservation = useReservation();
  const { pdfMenuUrl } = reservation.reservationModel;
  const [question, setQuestion] = useState<"cancel" | "edit">();
  const between = <Divider bg="locationModalDividerColor" orientation="vertical" />;
  return (
    <>
      <HStack borderColor="reservationBorderColor" borderTopWidth={1} pt={2}>
        <Action iconName="pencil" onPress={() => setQuestion("edit")} text="Edit Reservation" />
        {between}
        <Action
          iconName="leave-queue"
          onPress={() => setQuestion("cancel")}
          text="Cancel Reservation"
        />
        {between}
        {pdfMenuUrl ? (
          <Action
            iconName="cutlery-menu"
            onPress={() => inBackground(platformUtil.openLink(siteAddress(pdfMenuUrl)))}
            text="View PDF Menu"
          />
        ) : (
          <Action
            iconName="my-reservation-brand"
            iconWidth={25}
            onPress={() => lock.once(() => reservation.handleBackToMyReservations())}
            text="My Reservations"
          />
        )}
      </HStack>
      <ReservationConfirmationModals
        confirmationNumber={confirmationNumber}
        handleShowConfirmationModal={() => setQuestion(undefined)}
        handleShowEditConfirmationModal={() => setQuestion(undefined)}
        lock={lock}
        showConfirmationModal={question === "cancel"}
        showEditConfirmationModal={question === "edit"}
      />
    </>
  );
});

interface ActionProps {
  iconName: IconName;
  iconWidth?: number;
  text: string;
  onPress: () => void;
}

const Action = ({ iconName, iconWidth = 21, text, onPress }: ActionProps) => (
  <Pressable
    _pressed={{ opacity: 0.6 }}
    alignItems="center"
    flex={1}
    gap={2}
    onPress={onPress}
    px={2}
    py={3}
    role="button"
  >
    <BrandIcon alt="" height={21} iconName={iconName} width={iconWidth} />
    <Text color="role.body" fontSize={12} lineHeight={16} textAlign="center">
      {text}
    </Text>
  </Pressable>
);
