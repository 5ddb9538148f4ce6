/*
 * Picks the form for the model's active step and renders it in a panel below the tabs. A change of
 * step, whether by a tab, the main button or a failed submit, goes through the model and so ends
 * here. After such a change, the panel takes the focus.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useRef } from "react";
import type { View } from "react-native";
import { PrivateDiningRequestFormTabs as Step } from "vornix/foundation/restaurant-constants";
import { Box } from "vornix/ui/elements/box";
import { usePrivateDining } from "../use-private-dining";
import { ContactDetails } from "./contact/contact-details";
import { EventDetailsForm } from "./event/event-details-form";
import { RequestFlowFormTabs } from "./request-flow-form-tabs";
import { ReviewDetails } from "./review/review-details";
import { stepTitle } from "./step-title";

/**
 * Needs an entry for each step, as the lookup below has no fallback.
 */
const forms = {
  [Step.EventDetails]: EventDetailsForm,
  [Step.ContactDetails]: ContactDetails,
  [Step.ReviewDetails]: ReviewDetails,
};

/** The tabs of the steps, and the form of the current one. */
export const FormContainer = observer(function FormContainer() {
  const { requestFormActiveTab: step } = usePrivateDining().privateDiningModel;
  const panel = useRef<View>(null);
  // Starts as the current step, so that the first render leaves the focus alone and only a later
  // change moves it.
  const shownStep = useRef(step);
  useEffect(() => {
    if (shownStep.current === step) return;
    shownStep.current = step;
    // Moves the focus to the new step, for keyboards and screen readers.
    (panel.current as unknown as HTMLElement | null)?.focus({ preventScroll: true });
  }, [step]);
  const Form = forms[step];
  return (
    <Box variant="pd_makeRequest_container">
      <RequestFlowFormTabs />
      <Box
        accessibilityLabel={stepTitle(step)}
        bg="pdRequestFormBG"
        px={{ base: 5, md: 10 }}
        py={6}
        ref={panel}
        role="tabpanel"
        style={{ outlineStyle: "none" } as object}
        tabIndex={-1}
      >
        <Form />
      </Box>
    </Box>
  );
});
