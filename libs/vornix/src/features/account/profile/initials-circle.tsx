import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import type { BoxProps } from "vornix/ui/elements/box";
import { Center } from "vornix/ui/elements/center";
import { guestInitials } from "./guest-initials";

/** The guest's initials in a small circle. Hidden from screen readers. */
export const InitialsCircle = observer(function InitialsCircle({ _text, ...circle }: BoxProps) {
  return (
    <Center
      _text={{ color: "secondary200Mobile", fontSize: 12, ..._text }}
      aria-hidden
      bg="homeScreenHeaderAvatarBg"
      borderColor="homeScreenLoginBorderColor"
      borderWidth={1}
      boxSize="36px"
      rounded="full"
      {...circle}
    >
      {guestInitials(useStore().user.userProfile)}
    </Center>
  );
});
