/*
 * Draws the bar below the confirmation page, with one button that saves the guest's choices and
 * one that skips them. The actions, the busy state and the check for something to save come from
 * `useNewAccount`, so the bar keeps no state of its own.
 */
import { observer } from "mobx-react-lite";
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { Pressable } from "vornix/ui/elements/pressable";
import { Spinner } from "vornix/ui/elements/spinner";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { useNewAccount } from "./use-new-account";

export const BottomCTAs = observer(function BottomCTAs() {
  // One choice is enough for `canSubmit`. If a save fails, the page stays open, and the next press
  // sends only the parts that haven't been saved.
  const { isBusy, canSubmit, submit, skip } = useNewAccount();
  // The larger of the inset and 8 becomes the padding: an inset of 34 gives 34px, and 0 gives 8px.
  const { bottom } = useInsets();
  return (
    <Box bg="role.card" pb={`${Math.max(bottom, 8)}px`} pt={3} shadow={4}>
      <VStack _web={{ alignSelf: "center", maxWidth: "720px", width: "100%" }} px={5}>
        <Button
          isDisabled={!canSubmit}
          mb={0}
          ml={0}
          mr={0}
          onPress={submit}
          variant="ca_confirmationView_bottomCTA_submit"
        >
          {isBusy ? <Spinner color="white" size="sm" /> : "SUBMIT"}
        </Button>
        <TrackComp dataLinkInfo="skip for now cta">
          <Pressable
            _pressed={{ opacity: 0.6 }}
            accessibilityRole="button"
            justifyContent="center"
            minH="48px"
            onPress={skip}
          >
            <Text variant="ca_confirmationView_skipCta">{"Skip for Now"}</Text>
          </Pressable>
        </TrackComp>
      </VStack>
    </Box>
  );
});
