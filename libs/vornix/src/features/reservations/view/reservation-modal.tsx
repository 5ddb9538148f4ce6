import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { useStore } from "vornix/core/use-store";
import { Text } from "vornix/ui/elements/text";
import { SuccessConfirmationModal } from "vornix/widgets/dialogs/success-confirmation-modal";
import { useIsFocusedHook } from "vornix/widgets/hooks/use-is-focused-hook";
import { useReservation } from "../use-reservation";

interface ReservationModalProps {
  /** False if the brand has no text for the notice. The notice is hidden then. */
  keyExists: boolean;
  headerText?: string | null;
  /** The part before the first colon is bold. */
  bodyText: string;
  confirmCTAText?: string;
  addTrackable?: boolean;
  confirmCTADataInfo?: string;
}

/** A notice that shows again when the restaurant changes. */
export const ReservationModal = observer(function ReservationModal(props: ReservationModalProps) {
  const { keyExists, headerText, bodyText, ...button } = props;
  const { initInProgress, network, refreshInProgress } = useStore();
  const { reservationModel: model } = useReservation();
  const restaurant = model.restDetails?.atgRestaurantId;
  const isFocused = useIsFocusedHook();
  const [isWanted, setIsWanted] = useState(keyExists);
  // biome-ignore lint/correctness/useExhaustiveDependencies: shows again for another restaurant
  useEffect(() => setIsWanted(keyExists), [keyExists, restaurant]);
  const isBusy = network.isBusy || initInProgress || refreshInProgress;
  const colon = bodyText.indexOf(":");
  return (
    <SuccessConfirmationModal
      bodyText={bodyText}
      renderBody={
        <>
          {colon > 0 ? <Text fontWeight={700}>{bodyText.slice(0, colon)}</Text> : null}
          {bodyText.slice(Math.max(colon, 0))}
        </>
      }
      ctaWrapperStyles={{ alignSelf: "center", width: "142px" }}
      headerText={headerText ?? undefined}
      isOpen={isWanted && isFocused && !model.isChangeLocationModalOpen && !isBusy}
      onConfirmCTA={() => setIsWanted(false)}
      {...button}
    />
  );
});
