import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { ProfilePicture } from "vornix/features/account/profile/profile-picture";
import { getMaskedEmail } from "vornix/foundation/masking";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";

/** The signed-in guest's name and e-mail. The picture overlaps the panel's upper edge. */
export const GuestBlock = observer(function GuestBlock({ onPress }: { onPress: () => void }) {
  const { userProfile } = useStore().user;
  const name = [userProfile?.firstName, userProfile?.lastName].filter(Boolean).join(" ");
  return (
    <Pressable
      accessibilityRole="button"
      alignItems="flex-start"
      mt="-38px"
      onPress={onPress}
      pb={3}
      px={6}
    >
      <ProfilePicture />
      <Text color="role.heading" fontSize={20} lineHeight={7} mt={1} noOfLines={2}>
        {name}
      </Text>
      <Text color="themeGrey" fontSize={13} noOfLines={1}>
        {getMaskedEmail(userProfile?.login)}
      </Text>
    </Pressable>
  );
});
