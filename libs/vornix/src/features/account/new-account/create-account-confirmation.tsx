/*
 * Shows the page that follows a sign-up and collects optional details. Opening it empties the
 * sign-up form in the store, requests the guest's coordinates and starts to watch for the store's
 * mark of a new account. The sections for birthday and restaurant then write to that form, and the
 * bar at the bottom, which stays outside the scrolled part, sends what it holds. The reset
 * therefore has to come before the guest's first entry.
 */
import { reaction } from "mobx";
import { observer } from "mobx-react-lite";
import { type ReactNode, useEffect, useLayoutEffect } from "react";
import { useStore } from "vornix/core/use-store";
import { inBackground } from "vornix/foundation/guards/in-background";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { View } from "vornix/ui/elements/view";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { AdditionalDetails } from "./additional-details";
import { BottomCTAs } from "./bottom-ctas";
import { OptIns } from "./opt-ins";
import { PreferredLocationSelection } from "./preferred-location-selection";

interface CreateAccountConfirmationProps {
  /** Fills the window behind the page, which is then rendered as a panel. */
  background?: ReactNode;
}

/** Welcomes a guest with a new account, and asks for optional details. */
export const CreateAccountConfirmation = observer(function CreateAccountConfirmation({
  background,
}: CreateAccountConfirmationProps) {
  const { user } = useStore();
  // Removes what another guest may have entered on this device.
  useLayoutEffect(() => user.signUpModel.resetValues(), [user]);
  // The reset above is a layout effect, so old entries are gone before the first paint. The
  // coordinates can wait for an ordinary effect, and the page doesn't wait for them.
  useEffect(() => inBackground(user.obtainUserGeoCoordinates()), [user]);
  useNewAccountReport();
  return (
    <Box bg="role.card" flex={1}>
      {background}
      <ScrollView
        contentContainerStyle={{ flexGrow: 1 }}
        flex={1}
        showsVerticalScrollIndicator={false}
      >
        <ConfirmationView isPanel={Boolean(background)} />
      </ScrollView>
      <BottomCTAs />
    </Box>
  );
});

/**
 * Reports the new account to analytics. Uses a reaction, because the store may mark the account as
 * new only after the page has opened.
 */
function useNewAccountReport() {
  const { platformUtil, user } = useStore();
  // `reaction` returns its disposer, which React gets as the effect's cleanup, so the watch ends
  // when the page is removed.
  useEffect(
    () =>
      reaction(
        () => user.userProfileModel.showPreferredLocationSelectionAfterCreateAccount,
        (isNew) => {
          // Closing the page clears the flag, which runs this function again and must not count as
          // another account. An account that is marked before the page opens is still reported,
          // because `fireImmediately` runs this once at the start.
          if (!isNew) return;
          const formType = "Account creation";
          platformUtil.dispatchEvent("AnalyticsEvent", "Form Submit", { formType });
          platformUtil.dispatchEvent("AnalyticsEvent", "Account creation successfully", {});
        },
        { fireImmediately: true },
      ),
    [platformUtil, user],
  );
}

/**
 * Takes 94% of the available width up to a limit: 700px gives 658px, while 1000px would give 940px
 * and is held at 720px.
 */
const panel = { alignSelf: "center", maxWidth: "720px", width: "94%" } as const;
/**
 * Blends the view into the page: the same colour as the box around it, with no vertical margin or
 * shadow.
 */
const wholePage = { bg: "role.card", my: 0, shadow: 0 } as const;

/**
 * Puts the sections in their order. Birthday and restaurant are offered to each guest, the choice
 * of e-mails only after a sign-up with a social account.
 */
export const ConfirmationView = observer(function ConfirmationView({
  isPanel = false,
}: {
  isPanel?: boolean;
}) {
  const isNarrow = useIsNarrow();
  const { user } = useStore();
  return (
    <View
      {...(isPanel ? panel : wholePage)}
      isMobile={isNarrow}
      variant="myAccountConfirmationViewContainer"
    >
      <VStack px={5} space={7}>
        <ConfirmationHead />
        <AdditionalDetails />
        <PreferredLocationSelection />
        {user.userProfileModel.isSocialFlow && <OptIns />}
      </VStack>
    </View>
  );
});

/**
 * The empty `alt` marks the icon as decoration, since the heading below it already tells screen
 * readers that the sign-up has worked.
 */
export const ConfirmationHead = () => (
  <View alignItems="center" alignSelf="stretch" variant="myAccountConfirmationHeadContainer">
    <BrandIcon alt="" height={60} iconName="check-mark-circle" width={60} />
    <Text accessibilityRole="header" variant="myAccountConfirmationHeadTitle">
      {t("text.createAccount.confirmation_text", "All Set!")}
    </Text>
    <Text variant="myAccountConfirmationHeadSubText">
      {t(
        "text.createAccount.confirmationHeader_text",
        "Your account has been created successfully.",
      )}
    </Text>
  </View>
);
