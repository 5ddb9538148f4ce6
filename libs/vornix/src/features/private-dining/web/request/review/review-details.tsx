import { observer } from "mobx-react-lite";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useBrandName } from "vornix/widgets/brand/use-brand-name";
import { LoggedInForm } from "../contact/logged-in-form";
import { EventDetailsComp } from "./event-details-comp";
import { SpecialInstructionsDetails } from "./special-instructions-details";

/** The last step: a summary of the request before it is sent. */
export const ReviewDetails = observer(function ReviewDetails() {
  const brand = useBrandName();
  const article = /^[aeiou]/i.test(brand) ? "An" : "A";
  return (
    <VStack space={4}>
      <EventDetailsComp />
      <LoggedInForm />
      <Box variant="pd_request_contactDetails_specialReq">
        <SpecialInstructionsDetails isFromConfirmation={false} />
      </Box>
      <Box variant="pd_reviewDetails_messageRegardingRequest">
        <Text variant="pd_reviewDetails_text_messageRegardingRequest">
          {t(
            "label.private_dining.review_details_form.messageRegardingRequest",
            `Submitting a request does not guarantee a reservation. ${article} ${brand} Special Events Coordinator will contact you to plan your event. Inquiries submitted on weekends or holidays will be responded to on the next business day.\n\nShould you need immediate assistance, please contact your restaurant of interest directly and ask to speak with a manager.`,
          )}
        </Text>
      </Box>
    </VStack>
  );
});
