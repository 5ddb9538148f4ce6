import { observer } from "mobx-react-lite";
import { t } from "vornix/foundation/texts";
import { useWaitlist } from "../../use-waitlist";
import { TwoCTAs } from "../form/two-ctas";

/** The buttons that send the changes of an entry, or discard them. */
export const StickyCTAButtons = observer(function StickyCTAButtons({
  onCancel,
}: {
  onCancel: () => void;
}) {
  const waitlist = useWaitlist();
  const { joinWaitlistModel: model, shouldDisableJoinWL } = waitlist;
  async function update() {
    if (model.partySize) await waitlist.editPartySize(model.partySize);
    // If the entry has ended meanwhile, its screens are closed already.
    if (model.waitListId) waitlist.redirectToWaitlistConfirmation();
  }
  return (
    <TwoCTAs
      cancelTrackedAs="cancel cta"
      confirmText={t("text.joinwaitlist.cta.updatewaitlist", "UPDATE")}
      confirmTrackedAs="edit waitlist update cta"
      isBusy={model.isCTALoading}
      isDisabled={shouldDisableJoinWL || model.isJWFormNotValid || !model.isWaitlistDataDirty}
      onCancel={onCancel}
      onConfirm={() => void update()}
    />
  );
});
