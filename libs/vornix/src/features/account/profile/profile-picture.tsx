import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { Box } from "vornix/ui/elements/box";
import { Text } from "vornix/ui/elements/text";
import { guestInitials } from "./guest-initials";

/** The guest's initials in a circle with a border. */
export const ProfilePicture = observer(function ProfilePicture() {
  return (
    <Box
      borderColor="ProfilePictureCircleBorderColor"
      borderWidth={6}
      boxSize="75px"
      rounded="full"
    >
      <Box flex={1} shadow={1} variant="myAccount_fallBackPictureBackground_Box">
        <Text variant="myAccount_fallBackPictureText">
          {guestInitials(useStore().user.userProfile)}
        </Text>
      </Box>
    </Box>
  );
});
