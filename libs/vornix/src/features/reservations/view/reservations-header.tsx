import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { InitialsCircle } from "vornix/features/account/profile/initials-circle";
import { Center } from "vornix/ui/elements/center";
import { Text } from "vornix/ui/elements/text";
import { CustomMobileHeader } from "vornix/widgets/headers/custom-mobile-header";
import { useLogIn } from "vornix/widgets/hooks/use-log-in";

/** The header of the reservations page if the page is a tab of the app. */
export const ReservationsHeader = observer(function ReservationsHeader() {
  const { isLoggedIn, userProfile } = useStore().user;
  const logIn = useLogIn();
  return (
    <CustomMobileHeader
      fromMenu
      headerHeight={60}
      leftIcon={null}
      onRightIconPress={isLoggedIn ? undefined : () => void logIn()}
      removeTopInsets
      rightIcon={
        isLoggedIn ? (
          <Center maxW={12}>
            <InitialsCircle />
            <Text color="white" fontSize={10} lineHeight={14} noOfLines={1}>
              {userProfile?.firstName}
            </Text>
          </Center>
        ) : (
          <Text color="mobileBg" fontSize={16} fontWeight={600}>
            LOG IN
          </Text>
        )
      }
      title={
        <Text
          color="wineListHeaderTextColor"
          fontSize={18}
          fontWeight={600}
          textTransform="uppercase"
          variant="headerTitle"
        >
          Reservations
        </Text>
      }
    />
  );
});
