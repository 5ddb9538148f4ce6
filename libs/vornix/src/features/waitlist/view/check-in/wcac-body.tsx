import { observer } from "mobx-react-lite";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { Spinner } from "vornix/ui/elements/spinner";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useSubmitLock } from "vornix/widgets/hooks/use-submit-lock";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { useMiddleOfWindow } from "./use-middle-of-window";
import { useVisit } from "./use-visit";
import { WCACOrderAhead } from "./wcac-order-ahead";

/** The offers to check in and to order ahead. */
export const WCACBody = observer(function WCACBody({
  isUserCheckedin,
}: {
  isUserCheckedin: boolean;
}) {
  const { isOrderAheadEnabled, waitListVisibilityModel: model } = useVisit();
  const canCheckIn = model.isRemoteCheckinEnabled && !isUserCheckedin;
  return (
    <Box direction={{ base: "column", md: "row" }} p={4} space={4}>
      {canCheckIn ? (
        <Box flex={{ md: 1 }}>
          <CheckIn />
        </Box>
      ) : null}
      {isOrderAheadEnabled ? (
        <Box flex={{ md: 1 }}>
          <WCACOrderAhead />
        </Box>
      ) : null}
    </Box>
  );
});

const CheckIn = observer(function CheckIn() {
  const visit = useVisit();
  // This lock also covers the search for the phone's position.
  const { isBusy, once } = useSubmitLock();
  const label = t("button.rc.check_in", "CHECK IN");
  const isRunning = isBusy || visit.waitListVisibilityModel.isCheckinLoading;
  return (
    <VStack
      alignItems="center"
      bg="role.card"
      borderColor="role.line"
      borderWidth={1}
      p={5}
      radiusValue={8}
      ref={useMiddleOfWindow()}
      space={2}
      variant="borderRadiusValue"
    >
      <Text role="heading" variant="remoteCheckinTitle">
        {t("text.rc.check_in_title", "Check in once you arrive")}
      </Text>
      <Text mt={0} variant="remoteCheckinNoteText">
        {t(
          "text.rc.check_in_instruction",
          "Once you arrive at the restaurant, please check in so that we can inform the host.",
        )}
      </Text>
      <TrackComp dataLinkInfo="Remote checkin button">
        <Button
          accessibilityLabel={label}
          alignSelf="stretch"
          aria-busy={isRunning}
          mt={3}
          onPress={() => {
            if (!isRunning) once(() => visit.tryCheckIn());
          }}
          radiusValue={8}
          variant="remoteCheckinBodyBtn"
        >
          {isRunning ? <Spinner color="white" size="sm" /> : label}
        </Button>
      </TrackComp>
    </VStack>
  );
});
