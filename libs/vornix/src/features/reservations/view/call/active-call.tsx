import type { AudioDevices, VoiceCall } from "vornix/core/voice-call";
import { Center } from "vornix/ui/elements/center";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { ControlButton } from "./control-button";
import { formatTime } from "./format-time";
import { useActiveCall, useSpeaker } from "./use-active-call";

interface ActiveCallProps {
  call: VoiceCall;
  audioDevices: AudioDevices;
  /** Closes the screen once the call is over. */
  onEnd: () => void;
}

/** The screen of a call to a restaurant. */
export function ActiveCall({ call, audioDevices, onEnd }: ActiveCallProps) {
  const { seconds, statusText, isMuted, toggleMute, hangUp } = useActiveCall(call, onEnd);
  const [isLoud, toggleSpeaker] = useSpeaker(audioDevices);
  return (
    <Center bg="globalBannerBg" flex={1} px={6}>
      <VStack alignItems="center" minH="64px" space={2}>
        <Text color="callScreenHeading" fontSize={20} role="heading">
          Quarrington
        </Text>
        <Text
          // Screen readers should not announce each second.
          accessibilityLiveRegion={seconds > 0 ? "none" : "polite"}
          color="callScreenSubHeading"
          fontSize={16}
        >
          {seconds > 0 ? formatTime(seconds) : statusText}
        </Text>
      </VStack>
      <HStack flexWrap="wrap" gap={6} justifyContent="center" maxW="304px" my={12}>
        <ControlButton
          accessibilityLabel="Mute"
          iconName={isMuted ? "mic-off" : "mic"}
          isOn={isMuted}
          onPress={toggleMute}
        />
        <ControlButton accessibilityLabel="Keypad" disabled iconName="keypad" />
        <ControlButton
          accessibilityLabel="Speaker"
          iconName="volume-2"
          isOn={isLoud}
          onPress={toggleSpeaker}
        />
        <ControlButton accessibilityLabel="Add a call" disabled iconName="plus" />
        <ControlButton accessibilityLabel="Video" disabled iconName="video" />
        <ControlButton accessibilityLabel="Contacts" disabled iconName="contacts" />
      </HStack>
      <ControlButton
        accessibilityLabel="End the call"
        bgColor="endCallBg"
        iconColor="white"
        iconName="call-end"
        onPress={hangUp}
      />
    </Center>
  );
}
