import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { inBackground } from "vornix/foundation/guards/in-background";
import { LocationAccessModal } from "vornix/widgets/dialogs/location-access-modal";

/** Asks for access to the phone's location. Declining closes the page. */
export const LocationPrompt = observer(function LocationPrompt({ goBack }: { goBack: () => void }) {
  const { platformUtil, user } = useStore();
  const dismiss = (forGood: boolean) => () => {
    inBackground(user.dissmissPromptForLocationPermissions(forGood));
    goBack();
  };
  return (
    <LocationAccessModal
      displayModal={user.promptForLocationPermissions}
      leftSubButtonAction={dismiss(true)}
      primaryButtonAction={() => platformUtil.redirectToURL("settings")}
      rightSubButtonAction={dismiss(false)}
    />
  );
});
