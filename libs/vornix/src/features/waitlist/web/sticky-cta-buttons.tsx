import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { useWaitlist } from "../use-waitlist";
import { TwoCTAs } from "../view/form/two-ctas";

/** The buttons of the form to join. */
export const StickyCTAButtons = observer(function StickyCTAButtons() {
  const { platformUtil } = useStore();
  const waitlist = useWaitlist();
  const { joinWaitlistModel: model, shouldDisableJoinWL } = waitlist;
  const hasTried = model.joinWaitListFormSubmitCount > 0;
  function join() {
    if (model.isValid) return void ignoreFailure(waitlist.createWaitlist());
    model.setJoinWaitlistFormSubmitCount(model.joinWaitListFormSubmitCount + 1);
    // Leaves room for the page's header.
    void platformUtil.scrollToElement(model.joinWaitlistFormContainerRef, 120);
  }
  return (
    <Box _web={{ position: "sticky" }} bg="role.card" bottom={0} py={3} shadow={14} zIndex={1}>
      <Box alignSelf="center" maxWidth="600px" width="100%">
        <TwoCTAs
          cancelTrackedAs="cancel cta"
          confirmText={t("text.joinwaitlist.cta.joinwaitlist", "JOIN WAITLIST")}
          confirmTrackedAs="Join Waitlist cta"
          isBusy={model.isCTALoading}
          isDisabled={shouldDisableJoinWL || (hasTried && model.isJWFormNotValid)}
          onCancel={() => platformUtil.goBack()}
          onConfirm={join}
        />
      </Box>
    </Box>
  );
});
