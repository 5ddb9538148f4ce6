import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { guestInitials } from "vornix/features/account/profile/guest-initials";
import { Center } from "vornix/ui/elements/center";
import { Text } from "vornix/ui/elements/text";

/** A small circle with the guest's initials. */
export const InitialsAvatar = observer(function InitialsAvatar() {
  return (
    <Center
      bg="displayImageFallbackBackground"
      borderColor="ProfilePictureCircleBorderColor"
      borderWidth={1}
      boxSize="28px"
      rounded="full"
    >
      <Text color="secondary200Mobile" fontSize={12}>
        {guestInitials(useStore().user.userProfile)}
      </Text>
    </Center>
  );
});
