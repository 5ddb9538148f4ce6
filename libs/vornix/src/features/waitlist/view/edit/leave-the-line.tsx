import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { extraTouchArea } from "vornix/widgets/layout/touch-area";

export const LeaveTheLine = ({ onPress }: { onPress: () => void }) => (
  <HStack alignItems="center" justifyContent="center" minHeight="44px" space={1}>
    <Text variant="waitlist_leave_the_line_text">
      {t("text.editwaitlist.leaveline.pretext", "Can't wait any longer?")}
    </Text>
    <Pressable
      _pressed={{ opacity: 0.6 }}
      onPress={() => onPress()}
      role="button"
      {...extraTouchArea(12)}
    >
      <Text underline variant="waitlist_leave_the_line_link">
        {t("text.editwaitlist.leaveline.text", "Leave the Line")}
      </Text>
    </Pressable>
  </HStack>
);
