/*
 * Renders the home screen's large buttons for ordering, reserving and joining the waitlist. The
 * app attributes and the guest's restaurant decide which of them appear, and a reservation setting
 * decides which comes first. The waitlist button is held back behind a placeholder until the
 * restaurant is known or the wait is over. Pressing it either navigates or opens a dialog with the
 * reason for the refusal.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { useStore } from "vornix/core/use-store";
import { knownOrderRestaurant } from "vornix/features/restaurants/restaurant-of-order";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { ErrConfirmationModal } from "./err-confirmation-modal";
import { homeButton, homeCaption } from "./home-button";
import { joinFromHome, type Refusal } from "./join-from-home";
import { takesReservations, visitOffer } from "./offer";
import { OrderOnlineCta } from "./order-online-cta";
import { ReserveNowButton } from "./reserve-now-button";

export const ActionsSection = observer(function ActionsSection() {
  const root = useStore();
  const { common, reservation } = root;
  const { appAttributes } = common;
  const restaurant = knownOrderRestaurant(root);
  // When this is true, the reserve button stands first and the order button loses its primary
  // look. The reserve button further down is then left out, so it never appears twice.
  const hasReservationsFirst =
    takesReservations(appAttributes) &&
    reservation?.reservationModel.showReservationsAsPrimaryButton;
  const isSettled = useIsSettled(Boolean(restaurant));
  const offer = visitOffer(appAttributes, restaurant);
  return (
    <Box space={3} variant="HomeScreenCTAflex">
      {hasReservationsFirst && <ReserveNowButton isPrimary />}
      <OrderOnlineCta isPrimary={!hasReservationsFirst} />
      {offer === "waitlist" && (isSettled ? <JoinWaitlistButton /> : <ButtonPlaceholder />)}
      {offer === "reservation" && !hasReservationsFirst && <ReserveNowButton />}
    </Box>
  );
});

/**
 * As high as the real button, 54px, so the buttons around it don't move when it is replaced.
 */
const ButtonPlaceholder = () => <Box height={homeButton.height} />;

/** The longest wait for the guest's restaurant, in milliseconds. */
const searchTime = 1500;

/**
 * Returns true once the restaurant is known or `searchTime` has passed. Without this wait, a button
 * might change just as the guest presses it.
 */
function useIsSettled(isFound: boolean): boolean {
  // Starts as true if the restaurant is already known, so no placeholder flashes up.
  const [isOver, setIsOver] = useState(isFound);
  useEffect(() => {
    if (isOver) return undefined;
    // If the restaurant is found after 400 ms, the cleanup cancels the long timer and a timer of 0
    // sets `isOver`. From then on the result stays true, even if the restaurant becomes unknown
    // again.
    const timer = setTimeout(() => setIsOver(true), isFound ? 0 : searchTime);
    return () => clearTimeout(timer);
  }, [isFound, isOver]);
  // `isFound` counts at once, without waiting for the timer to set the state.
  return isFound || isOver;
}

function JoinWaitlistButton() {
  const root = useStore();
  const [refusal, setRefusal] = useState<Refusal | null>(null);
  // Kept apart from `refusal`, so that closing the dialog doesn't remove its content while it is
  // still mounted.
  const [isRefused, setIsRefused] = useState(false);
  function join() {
    const found = joinFromHome(root);
    // Null means that `joinFromHome` has already navigated, so there is nothing to show.
    if (!found) return;
    setRefusal(found);
    setIsRefused(true);
  }
  return (
    <>
      <TrackComp dataLinkInfo="Homescreen|join waitlist">
        <Button
          {...homeButton}
          _pressed={{ opacity: 0.8 }}
          _text={{ ...homeCaption, color: "homescreenWaitlistButtonTextColor" }}
          accessibilityLabel={t(
            "accessibility.button.homescreen_join_waitlist_button",
            "join_waitlist",
          )}
          bg="bodyBg"
          borderColor="homescreenWaitlistButtonBorderColor"
          onPress={join}
          variant="HomeScreenCTAjwl"
        >
          JOIN WAITLIST
        </Button>
      </TrackComp>
      {refusal && (
        <ErrConfirmationModal {...refusal} isOpen={isRefused} onClose={() => setIsRefused(false)} />
      )}
    </>
  );
}
