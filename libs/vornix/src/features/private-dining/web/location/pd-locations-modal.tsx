/*
 * Shows the full-window dialog and requests the restaurant list if there is none yet. A flag in
 * the model opens and closes it; the heading and the state select stay in place while a spinner
 * gives way to the list once loading ends. The result of the request is read from the model, whose
 * changes redraw the dialog.
 */
import { observer } from "mobx-react-lite";
import { useLayoutEffect } from "react";
import { Center } from "vornix/ui/elements/center";
import { Spinner } from "vornix/ui/elements/spinner";
import { Glyph } from "vornix/ui/overlay/glyph";
import { Modal } from "vornix/ui/overlay/modal";
import { ModalCloseButton, ModalContent } from "vornix/ui/overlay/modal-parts";
import { usePrivateDining } from "../use-private-dining";
import { ChoiceHead } from "./choice-head";
import { Dropdown } from "./dropdown";
import { LocationList } from "./location-list";

/** The dialog to choose a restaurant with private rooms. It fills the window. */
export const PDLocationsModal = observer(function PDLocationsModal() {
  const store = usePrivateDining();
  const { privateDiningModel: model } = store;
  const isOpen = model.isChangeLocationModalOpen;
  // The pages need this list for their first render: it says which restaurants have private rooms.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each opening is another try
  useLayoutEffect(() => {
    // This effect also runs on mount with the dialog closed and again when it closes, so the check
    // keeps a loaded list from being requested again.
    if (model.sortedPrivateDiningLocations.length) return;
    void store.getPrivateDiningRestuarants(model.selectedRestDetails?.restaurantNumber);
  }, [isOpen, model, store]);
  return (
    <Modal
      isOpen={isOpen}
      onClose={() => {
        // This changes `isOpen`, which hides the dialog; the loaded list stays in the model.
        model.isChangeLocationModalOpen = false;
      }}
      size="full"
    >
      <ModalContent
        accessibilityLabel="Find a Restaurant"
        bg="preferredLocationModalContentColor"
        borderRadius={0}
        flex={1}
        maxWidth="100%"
        my={-4}
        width="100%"
      >
        <ChoiceHead />
        <Dropdown />
        {model.isLocationsListLoading ? (
          <Center flex={1}>
            <Spinner accessibilityLabel="Loading restaurants" color="gray.500" size="lg" />
          </Center>
        ) : (
          <LocationList />
        )}
        <ModalCloseButton right={3} top="14px">
          <Glyph boxSize="22px" color="pageHeaderText" name="close" />
        </ModalCloseButton>
      </ModalContent>
    </Modal>
  );
});
