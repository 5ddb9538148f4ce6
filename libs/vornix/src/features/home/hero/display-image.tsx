import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { guestInitials } from "vornix/features/account/profile/guest-initials";
import { Center } from "vornix/ui/elements/center";
import { Text } from "vornix/ui/elements/text";

/** The guest's initials on a round ground. */
export const DisplayImage = observer(function DisplayImage() {
  return (
    <Center
      bg="homeScreenHeaderAvatarBg"
      borderColor="homeScreenLoginBorderColor"
      borderWidth={1}
      boxSize="39px"
      rounded="full"
    >
      <Text color="secondary200Mobile" fontSize={14} fontWeight={500}>
        {guestInitials(useStore().user.userProfile)}
      </Text>
    </Center>
  );
});
