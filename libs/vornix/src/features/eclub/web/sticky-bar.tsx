import { useStore } from "vornix/core/use-store";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import type { VariantName } from "vornix/ui/style/style-types";
import { TrackComp } from "vornix/widgets/tracking/track-comp";

interface StickyBarProps {
  justifyContent: "center" | "space-between";
  cancel: VariantName;
  signUp: VariantName;
}

export function StickyBar({ justifyContent, cancel, signUp }: StickyBarProps) {
  const { platformUtil, user } = useStore();
  return (
    <HStack
      _web={{ position: "sticky" }}
      bg="role.card"
      bottom={0}
      height="72px"
      justifyContent={justifyContent}
      px={4}
      py={3}
      shadow={14}
      space={4}
      zIndex={1}
    >
      <TrackComp dataLinkInfo="cancel cta">
        <Pressable onPress={() => platformUtil.goBack()} variant={cancel}>
          <Text variant="eClubStickyCancelPressableText">{"Cancel"}</Text>
        </Pressable>
      </TrackComp>
      <TrackComp dataLinkInfo="sign up cta">
        <Pressable onPress={() => user.handleEclubSignupCTAPress()} variant={signUp}>
          <Text variant="eClubStickySignUpPressableText">{"Sign up"}</Text>
        </Pressable>
      </TrackComp>
    </HStack>
  );
}
