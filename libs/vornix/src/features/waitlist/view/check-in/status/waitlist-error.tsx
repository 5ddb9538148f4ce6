import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { t } from "vornix/foundation/texts";
import { Button } from "vornix/ui/elements/button";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { describePage } from "../../../check-in/visit-analytics";
import { useVisit } from "../use-visit";

/** Shown if the visit can't be loaded. */
export const WaitlistError = observer(function WaitlistError({
  refreshFunction,
}: {
  refreshFunction: () => Promise<void>;
}) {
  const visit = useVisit();
  const { wlErrorCode, wlErrorMessage } = visit.waitListVisibilityModel;
  useEffect(() => describePage(visit, "waitlist check-in|error page"), [visit]);
  return (
    <VStack alignItems="center" bg="role.section" flex={1} justifyContent="center" px={6} space={6}>
      <BrandIcon height={120} iconName="waitlist-error-infographic" width={120} />
      <VStack alignItems="center">
        {wlErrorCode ? (
          <Text role="heading" variant="waitlistErrorTitle">
            {wlErrorCode}
          </Text>
        ) : null}
        <Text variant="waitlistErrorBody">{wlErrorMessage}</Text>
      </VStack>
      <Button
        onPress={() => void refreshFunction()}
        px={8}
        radiusValue={8}
        space={2}
        variant="remoteCheckinBodyBtn"
      >
        <BrandIcon height={18} iconName="refresh-icon-white" width={18} />
        <Text color="white" fontSize={16} textTransform="uppercase">
          {t("button.wle.waitlist_error_retry_button_text", "Retry")}
        </Text>
      </Button>
    </VStack>
  );
});
