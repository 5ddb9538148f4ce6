/*
 * Renders the bar with the two buttons of the request form. The main button passes the store to
 * `advance`, which checks the current step and then moves on or submits; the other one opens the
 * confirmation modal. On wide screens the privacy text stands beside them, while on narrow ones
 * the buttons share the full width.
 */
import { observer } from "mobx-react-lite";
import { PrivateDiningRequestFormTabs as Step } from "vornix/foundation/restaurant-constants";
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { Spinner } from "vornix/ui/elements/spinner";
import { HStack } from "vornix/ui/elements/stack";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { useSubmitLock } from "vornix/widgets/hooks/use-submit-lock";
import { usePrivateDining } from "../../use-private-dining";
import { advance } from "./advance";
import { FooterBar } from "./footer-bar";
import { PrivacyText } from "./privacy-text";
import { PrivateDiningCancel } from "./private-dining-cancel";

/** The buttons to continue and to cancel. */
export const PrivateDiningFooter = observer(function PrivateDiningFooter() {
  const store = usePrivateDining();
  const { privateDiningModel: model } = store;
  const isNarrow = useIsNarrow();
  // One lock serves the main button and the modal's YES. While it is busy, CANCEL is disabled and
  // the main button shows a spinner.
  const { isBusy, once } = useSubmitLock();
  // Also the button's accessibility label, so that it keeps its name while the spinner replaces
  // the text.
  const label = model.requestFormActiveTab === Step.ReviewDetails ? "SUBMIT" : "CONTINUE";
  return (
    <FooterBar>
      {isNarrow ? null : (
        <Box flexShrink={1} maxWidth="450px">
          <PrivacyText />
        </Box>
      )}
      <HStack flex={isNarrow ? 1 : undefined} space={4}>
        <Button
          flex={isNarrow ? 1 : undefined}
          isDisabled={isBusy}
          onPress={() => model.setShowCancelPrivateDiningMessage(true)}
          variant="pd_requestForm_Footer_cancalCTA"
        >
          CANCEL
        </Button>
        <Button
          accessibilityLabel={label}
          aria-busy={isBusy}
          flex={isNarrow ? 1 : undefined}
          minW="160px"
          onPress={() => once(() => advance(store))}
          variant="pd_requestForm_Footer_ContinueCTA"
        >
          {isBusy || model.isPrivateDiningSubmiting ? <Spinner color="white" size="sm" /> : label}
        </Button>
      </HStack>
      <PrivateDiningCancel once={once} />
    </FooterBar>
  );
});
