import { observer } from "mobx-react-lite";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Text } from "vornix/ui/elements/text";
import { usePrivateDining } from "../../use-private-dining";

export const SpecialInstructionsDetails = observer(function SpecialInstructionsDetails(props: {
  /** False in the review of the request. */
  isFromConfirmation?: boolean;
}) {
  const { isFromConfirmation = true } = props;
  const { specialRequests } = usePrivateDining().privateDiningModel;
  return (
    <Box width={isFromConfirmation ? { base: "100%", md: "493px" } : "100%"} maxWidth="100%">
      <Text isFromConfirmation={isFromConfirmation} variant="pd_reviewDetailsSplReqTitle">
        {t("label.private_dining.review_details_form.specialRequests", "Special Requests")}
      </Text>
      <Text isFromConfirmation={isFromConfirmation} variant="pd_reviewDetailsSplReqData">
        {specialRequests || "None"}
      </Text>
    </Box>
  );
});
