import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { BrandFooter } from "vornix/features/footer/brand-footer";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { taggedText } from "vornix/widgets/kv/tagged-text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { useFollowLink } from "vornix/widgets/tracking/use-follow-link";
import { Building } from "./building";

export const JoinEclubConfirmation = observer(function JoinEclubConfirmation() {
  return useIsNarrow() ? <JoinEclubConfirmationMobile /> : <JoinEclubConfirmationDesktop />;
});

const JoinEclubConfirmationMobile = () => (
  <Box bg="eClub_confirmation_background_color" flex={1} justifyContent="center" pb="200px" pt={10}>
    <OptionalBuilding height="200px" />
    <JoinEclubConfirmationContent />
  </Box>
);

const JoinEclubConfirmationDesktop = () => (
  <>
    <Box
      bg="eClub_confirmation_background_color"
      flex={1}
      justifyContent="center"
      minHeight="480px"
    >
      <OptionalBuilding />
      <Box variant="eClubConfirmationBox">
        <JoinEclubConfirmationContent />
      </Box>
    </Box>
    <BrandFooter />
  </>
);

const OptionalBuilding = observer(({ height }: { height?: string }) =>
  useStore().user.joinEclubModel.showBackgroundBuildingImage ? <Building height={height} /> : null,
);

const JoinEclubConfirmationContent = observer(function JoinEclubConfirmationContent() {
  const { common, user } = useStore();
  const isSignedIn = Boolean(user.userProfile?.userId);
  const [heading, thanks] = isSignedIn ? forMembers() : forGuests();
  return (
    <Box alignItems="center" px={5}>
      <BrandIcon alt="" height={120} iconName="brand-color-check-circle" width={120} />
      <Text aria-level={1} role="heading" variant="eclub_confirmation_confirmation_heading">
        {heading}
      </Text>
      <Text mb={8} variant="eClubConfirmationThanksDesc" width="70%">
        {taggedText(thanks, [
          (words) => <Text variant="eClubConfirmationThanksSubDesc">{words}</Text>,
        ])}
      </Text>
      {isSignedIn || common.isLoginDisabled ? <WayHome /> : <CreateAccount />}
    </Box>
  );
});

const forMembers = () => [
  t("text.eclub.join_eclub_confirmation_heading", "Thank you for signing up!"),
  t("text.eclub.join_eclub_confirmation_subHeading", "Check your email for a special thank you."),
];

const forGuests = () => [
  t("text.eclub.join_eclub_confirmation_guest_user_heading", "It’s official!"),
  t(
    "text.eclub.join_eclub_confirmation_guest_user_subHeading",
    "Thank you for signing up. We’ll be in touch with the latest news and eClub exclusives.\n\nNext, create an account to be able to save your favorite restaurants and quickly reorder your PQ favorites To Go.",
  ),
];

const WayHome = () => (
  <TrackComp dataLinkInfo="eclub confirmation | back to home page">
    <Pressable
      href="/home"
      onPress={useFollowLink("/home") as never}
      variant="eClubConfirmationSignUpMobilePressable"
    >
      <Text variant="eClubConfirmationSignUpMobilePressableText">{"BACK TO HOME PAGE"}</Text>
    </Pressable>
  </TrackComp>
);

const CreateAccount = () => {
  const { user } = useStore();
  return (
    <TrackComp dataLinkInfo="eclub confirmation | create account">
      <Pressable
        onPress={() => void user.doLogin(true)}
        variant="eClubConfirmationSignUpMobilePressable"
      >
        <Text variant="eClubConfirmationSignUpMobilePressableText">{"CREATE MY ACCOUNT"}</Text>
      </Pressable>
    </TrackComp>
  );
};
