/*
 * Offers the actions below the line: leaving, an optional middle button and refreshing, followed
 * by a disclaimer. Leaving takes two steps: the button sets a flag in the model that opens
 * LeaveWaitlistModal, and the dialog's Continue button then runs leave. Refreshing calls the
 * caller's function through a submit lock, whose busy state turns the icon into a spinner.
 * MiddleButton picks its content from the visit's flags, and the buttons share FooterButton for
 * their layout and tracking.
 */
import { observer } from "mobx-react-lite";
import type { IconName } from "vornix/assets/icon-names";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { Pressable } from "vornix/ui/elements/pressable";
import { Spinner } from "vornix/ui/elements/spinner";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useSubmitLock } from "vornix/widgets/hooks/use-submit-lock";
import { stickyAtBottom } from "vornix/widgets/layout/window-position";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { prepareLeftMessage } from "../../../entry/dialogs";
import { qualityStoryLink } from "../../quality-story-link";
import { LeaveWaitlistModal } from "../dialogs/leave-waitlist-modal";
import { refreshLabel } from "../refresh-btn";
import { useVisit } from "../use-visit";
import type { FullVisibilityProps } from "./full-visibility";

/** The footer below the table of parties. */
export const WaitlistFooter = observer(function WaitlistFooter(props: FullVisibilityProps) {
  // The default matters because the value is put into a string for the padding: 34 becomes "34px",
  // and a missing inset becomes "0px" rather than "undefinedpx".
  const { refreshFunction, bottom = 0 } = props;
  const root = useStore();
  const visit = useVisit();
  const { waitListVisibilityModel: model } = visit;
  // This lock is for the refresh button. The leave dialog makes its own call to useSubmitLock for
  // Continue.
  const { isBusy, once } = useSubmitLock();
  async function leave() {
    // Prepared before the request to leave, so anything the helper reads from the store at this
    // point is read while the guest is still in the line. The callback looks up the restaurant
    // when it runs, and does nothing if there is none.
    const showLeftMessage = prepareLeftMessage(root, () =>
      root.restaurant?.showCancelWaitlistSuccessMessage(),
    );
    // The message is shown only if leaveTheLine resolves to a truthy value. Otherwise nothing more
    // happens here.
    if (await visit.leaveTheLine()) showLeftMessage();
  }
  return (
    <Box
      _web={stickyAtBottom}
      bg="waitlistBottomBackground"
      borderColor="waitlistFooterBorderTop"
      borderTopWidth={1}
      pb={`${bottom}px`}
    >
      <HStack>
        <FooterButton
          iconName="leave-the-line"
          label={t("button.waitlist.table_footer_leave_line_text", "Leave the line")}
          onPress={() => {
            // Opens the confirmation and nothing else; the guest stays in the line until Continue
            // is pressed.
            model.showLeaveWaitlistModal = true;
          }}
          trackedAs="Leave the Line | Full Waitlist"
        />
        <MiddleButton />
        <FooterButton
          iconName="refresh-waitlist"
          isBusy={isBusy}
          label={t("button.waitlist.refresh_button_text", "Refresh Waitlist")}
          onPress={() => once(refreshFunction)}
          trackedAs={refreshLabel(visit)}
        />
      </HStack>
      <Divider />
      <Text
        color="waitlistDisclaimer"
        px={4}
        py={2}
        textAlign="center"
        variant="waitlistDisclaimer"
      >
        {t(
          "label.waitlist.seating_disclaimer",
          "*Your actual seating sequence may vary based on the party size and table availability.",
        )}
      </Text>
      <LeaveWaitlistModal
        isOpen={model.showLeaveWaitlistModal}
        onCancelPress={() => {
          model.showLeaveWaitlistModal = false;
        }}
        onContinuePress={leave}
      />
    </Box>
  );
});

/**
 * The button to order ahead. Where that isn't possible, it opens the brand's quality story, or is
 * left out.
 */
const MiddleButton = observer(function MiddleButton() {
  // The hooks have to stay above the early returns below, so that they run in the same order
  // whichever button is chosen.
  const { platformUtil } = useStore();
  const visit = useVisit();
  // Ordering ahead comes first: if it is enabled, the quality story isn't offered, even where it
  // is enabled too.
  if (visit.isOrderAheadEnabled) {
    return (
      <FooterButton
        iconName="order-while-you-wait"
        isMiddle
        label={t("button.waitlist.order_while_you_wait_text", "Order While You Wait")}
        onPress={() => visit.onPreorderDineInButtonPress()}
        trackedAs="Order Ahead | Full Waitlist"
      />
    );
  }
  const story = qualityStoryLink(platformUtil);
  // The story needs both its flag and a link. If either is missing, a thin vertical line takes the
  // middle place and separates the two outer buttons.
  if (!visit.isQualityStoryEnabled || !story) {
    return <Divider alignSelf="center" height={8} orientation="vertical" />;
  }
  // The void discards what openLink returns, to fit a handler typed as returning nothing.
  return (
    <FooterButton
      iconName="quality-story-icon"
      isMiddle
      label={t("button.waitlist.see_our_passion", "See Our Passion")}
      onPress={() => void platformUtil.openLink(story)}
      trackedAs="quality-story-cta"
    />
  );
});

interface FooterButtonProps {
  iconName: IconName;
  /**
   * Shown in lower case, whatever case the text is supplied in.
   */
  label: string;
  onPress: () => void;
  trackedAs: string;
  /**
   * Gives the button its own background and text colour, to set it apart from its neighbours.
   */
  isMiddle?: boolean;
  /**
   * Swaps the icon for a spinner of the same height, 28px, so the row doesn't jump. The label
   * remains visible.
   */
  isBusy?: boolean;
}

/**
 * The rest object holds just onPress, since the other props are picked out by name. A prop added
 * to the interface later would reach Pressable through it, and would override the settings before
 * it, unless it is picked out here as well.
 */
const FooterButton = ({
  iconName,
  label,
  trackedAs,
  isMiddle,
  isBusy,
  ...press
}: FooterButtonProps) => (
  <TrackComp dataLinkInfo={trackedAs}>
    <Pressable
      _pressed={{ opacity: 0.6 }}
      alignItems="center"
      aria-busy={isBusy}
      bg={isMiddle ? "fwlvMiddleCtaBackground" : undefined}
      flex={1}
      px={2}
      py={3}
      role="button"
      {...press}
    >
      {isBusy ? (
        <Spinner height="28px" size="sm" />
      ) : (
        <BrandIcon height={28} iconName={iconName} width={28} />
      )}
      <Text color={isMiddle ? "role.text" : undefined} variant="fwlvButtonText">
        {label.toLowerCase()}
      </Text>
    </Pressable>
  </TrackComp>
);
