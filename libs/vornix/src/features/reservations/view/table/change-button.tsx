/*
 * Draws the "Change" link and the list of restaurants that it opens. Whether the list is open, its
 * states and its restaurants all live in the reservation model, so other parts of the form can
 * open or fill it. Picking a restaurant hands it to the reservation's selectLocation, which runs
 * in the background.
 */
import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { PreferredLocationWeb } from "vornix/features/restaurants/search/picker/preferred-location-web";
import { inBackground } from "vornix/foundation/guards/in-background";
import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import { useIsFocusedHook } from "vornix/widgets/hooks/use-is-focused-hook";
import { extraTouchArea } from "vornix/widgets/layout/touch-area";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { useReservation } from "../../use-reservation";

/**
 * Ignores case, so "texas" matches "Texas". Both arguments must be strings.
 */
const isSame = (name: string, other: string) => name.toLowerCase() === other.toLowerCase();

/** Opens the list of restaurants that take reservations. */
export const ChangeButton = observer(function ChangeButton() {
  const { user } = useStore();
  const reservation = useReservation();
  const { reservationModel: model } = reservation;
  const isFocused = useIsFocusedHook();
  const { allReservationsStates: states, selectedLocationState: state } = model;
  function open() {
    user.analyticsModel.dispatchUserChangeLocationEvent();
    // This flag alone doesn't show the list: the screen must have focus too. Losing focus hides
    // the list without clearing the flag here.
    model.isChangeLocationModalOpen = true;
    reservation.dispatchReservationFormStartEvent();
  }
  // Without a restaurant the list's close button is disabled, since the form has nothing to go
  // back to. A state that isn't in the list is passed on unchanged.
  return (
    <>
      <TrackComp dataLinkInfo="change location cta">
        <Pressable _pressed={{ opacity: 0.6 }} onPress={open} role="button" {...extraTouchArea(14)}>
          <Text variant="reservationsChangeLocationChangeText">
            {t("reservation_cta_change", "Change")}
          </Text>
        </Pressable>
      </TrackComp>
      <PreferredLocationWeb
        allStatesList={states}
        disableCloseButton={!model.restDetails}
        handleSelectedLocationStateChange={(state) => {
          // Stored as the list gives it; the lookup below accepts either case.
          model.selectedLocationState = state;
        }}
        isLocationsListLoading={model.isLocationsListLoading}
        isModalOpen={model.isChangeLocationModalOpen && isFocused}
        onModalClose={() => {
          model.isChangeLocationModalOpen = false;
        }}
        onSelectLocation={(restaurant) => inBackground(reservation.selectLocation(restaurant))}
        // The state from the guest's position is in lower case, so find its name in the list.
        selectedLocationState={states.find((name) => isSame(name, state)) ?? state}
        showAllLocations
        sortedLocations={model.sortedReservationLocations}
      />
    </>
  );
});
