import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { guestInitials } from "vornix/features/account/profile/guest-initials";
import { Center } from "vornix/ui/elements/center";
import { Text } from "vornix/ui/elements/text";

/** The guest's initials in a small circle. */
export const DisplayImage = observer(function DisplayImage() {
  return (
    <Center
      aria-hidden
      bg="homeScreenHeaderAvatarBg"
      borderColor="homeScreenLoginBorderColor"
      borderWidth={1}
      boxSize="36px"
      rounded="full"
    >
      <Text color="secondary200Mobile" fontSize={12}>
        {guestInitials(useStore().user.userProfile)}
      </Text>
    </Center>
  );
});
