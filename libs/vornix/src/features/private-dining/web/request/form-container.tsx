import { observer } from "mobx-react-lite";
import { PrivateDiningRequestFormTabs as Step } from "vornix/foundation/restaurant-constants";
import { Box } from "vornix/ui/elements/box";
import { usePrivateDining } from "../use-private-dining";
import { ContactDetails } from "./contact/contact-details";
import { EventDetailsForm } from "./event/event-details-form";
import { RequestFlowFormTabs } from "./request-flow-form-tabs";
import { ReviewDetails } from "./review/review-details";

const forms = {
  [Step.EventDetails]: EventDetailsForm,
  [Step.ContactDetails]: ContactDetails,
  [Step.ReviewDetails]: ReviewDetails,
};

/** The steps, and the form of the one that the guest is at. */
export const FormContainer = observer(function FormContainer() {
  const Form = forms[usePrivateDining().privateDiningModel.requestFormActiveTab];
  return (
    <Box variant="pd_makeRequest_container">
      <RequestFlowFormTabs />
      <Box bg="pdRequestFormBG" px={{ base: 5, md: 10 }} py={6}>
        <Form />
      </Box>
    </Box>
  );
});
