import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { LocationAccessModal } from "vornix/widgets/dialogs/location-access-modal";

/** The dialog that asks for the location permission. */
export const LocationAccessPrompt = observer(function LocationAccessPrompt() {
  const { platformUtil, user } = useStore();
  return (
    <LocationAccessModal
      displayModal={user.promptForLocationPermissions}
      leftSubButtonAction={() => void user.dissmissPromptForLocationPermissions(true)}
      primaryButtonAction={() => platformUtil.redirectToURL("settings")}
      rightSubButtonAction={() => void user.dissmissPromptForLocationPermissions(false)}
    />
  );
});
