import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { extraTouchArea } from "vornix/widgets/layout/touch-area";
import { sectionTitle } from "../text-styles";

/** Lets guests log in. Signed-in guests see only a divider. */
export const CheckLogin = observer(function CheckLogin({
  onLoginPress,
}: {
  onLoginPress: () => void;
}) {
  const { isLoggedIn } = useStore().user;
  if (isLoggedIn) return <Box bg="dividerBackgroundColor" height="8px" />;
  return (
    <VStack bg="dividerBackgroundColor" px={4} py={4} space={1}>
      <Text {...sectionTitle} fontSize={16} lineHeight={22}>
        Have an account?
      </Text>
      <HStack alignItems="center" flexWrap="wrap" space={1}>
        <Pressable onPress={onLoginPress} role="button" {...extraTouchArea(12)}>
          <Text color="secondary.300" fontSize={14} fontWeight={500} lineHeight={20} underline>
            Log in
          </Text>
        </Pressable>
        <Text color="role.body" fontSize={14} lineHeight={20}>
          for a faster checkout experience
        </Text>
      </HStack>
    </VStack>
  );
});
