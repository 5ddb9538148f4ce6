import { runInAction } from "mobx";
import { observer } from "mobx-react-lite";
import type { Root } from "vornix/core/root";
import { useStore } from "vornix/core/use-store";
import { InitialsCircle } from "vornix/features/account/profile/initials-circle";
import { Box } from "vornix/ui/elements/box";
import { Center } from "vornix/ui/elements/center";
import { Text } from "vornix/ui/elements/text";
import { CustomMobileHeader } from "vornix/widgets/headers/custom-mobile-header";
import { useLogIn } from "vornix/widgets/hooks/use-log-in";
import { share } from "vornix/widgets/layout/share";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { BackIcon } from "./back-icon";
import type { HeaderProps } from "./header-props";
import { HeaderTitle } from "./header-title";
import { reservationShareText } from "./reservation-share-text";

interface ReservationStackHeaderProps extends HeaderProps {
  title: string;
  /** For the confirmation: shows a share button, and no back button. */
  fromConfirmation?: boolean;
}

const logIn = "Log In";

export const ReservationStackHeader = observer(function ReservationStackHeader(
  props: ReservationStackHeaderProps,
) {
  const { navigation, title, fromConfirmation = false } = props;
  const store = useStore();
  const startLogIn = useLogIn();

  const goBack = () => {
    stopEditing(store);
    navigation.goBack();
  };
  const findRightSide = () => {
    if (fromConfirmation) {
      // Until the reservation has loaded, the store contains another one's table.
      if (store.reservation?.reservationModel.isAwaited) return { rightIcon: <Box /> };
      return { rightIcon: <ShareIcon />, onRightIconPress: () => shareReservation(store) };
    }
    if (store.user.isLoggedIn)
      return { rightIcon: <Guest name={store.user.userProfile?.firstName} /> };
    return {
      rightIcon: <Text color="reserveTableHeaderRightButtonText">{logIn}</Text>,
      onRightIconPress: startLogIn,
    };
  };
  return (
    <CustomMobileHeader
      fromMenu={!fromConfirmation}
      // An empty box on the left keeps the long title centred.
      leftIcon={fromConfirmation ? <Box /> : <BackIcon />}
      onLeftIconPress={fromConfirmation ? undefined : goBack}
      rightIconFlex={fromConfirmation ? 1 : undefined}
      title={
        <HeaderTitle color="reservationHeaderTitleColor" pt={fromConfirmation ? 1 : 0}>
          {title}
        </HeaderTitle>
      }
      {...findRightSide()}
    />
  );
});

const ShareIcon = () => <BrandIcon alt="share" height={24} iconName="share" width={24} />;

const Guest = ({ name }: { name?: string }) => (
  <Center maxWidth="72px">
    <InitialsCircle
      bg="displayImageFallbackBackground"
      borderColor="ProfilePictureCircleBorderColor"
      boxSize="28px"
    />
    <Text color="reservationHeaderTitleColor" fontSize={10} lineHeight={3} noOfLines={1}>
      {name}
    </Text>
  </Center>
);

const stopEditing = ({ reservation }: Root) =>
  runInAction(() => {
    if (reservation) reservation.isEditReservation = false;
  });

function shareReservation({ common, reservation }: Root) {
  const { concept, productionURL } = common.appAttributes ?? {};
  if (!reservation?.reservationModel) return;
  void share({
    type: "general",
    message: reservationShareText(concept?.conceptCodeDesc ?? "", reservation.reservationModel),
    url: productionURL && `https://${productionURL}/reservations`,
  });
}
