/*
 * Shows a guest far down the line a note asking them to check back, a refresh button, the details
 * of their visit and, if ordering ahead is enabled, a block for that. The visit comes from
 * useVisit rather than from props, and the two components that read it are observers, so changes
 * to its observable state re-render them. A press on the button goes through the submit lock to
 * the caller's refreshFunction, while leaving goes from VisitFrame to the visit.
 */
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { Spinner } from "vornix/ui/elements/spinner";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useSubmitLock } from "vornix/widgets/hooks/use-submit-lock";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { refreshLabel } from "./refresh-btn";
import { useVisit } from "./use-visit";
import { VisitFrame } from "./visit-frame";
import { VisitPlace } from "./visit-place";
import { WCACOrderAhead } from "./wcac-order-ahead";

interface CheckbackSoonProps {
  /** Loads the visit again. */
  refreshFunction: () => Promise<void>;
  /** The screen's bottom inset. */
  bottom?: number;
}

/** The view for a guest who has checked in, but is too far down the line to see it. */
export const CheckbackSoon = observer(function CheckbackSoon(props: CheckbackSoonProps) {
  const { refreshFunction, bottom } = props;
  const { platformUtil } = useStore();
  const visit = useVisit();
  // This flag decides two things together: when true, VisitPlace is told to drop its brand image
  // and the order-ahead block is added at the end; when false, the block is left out.
  const { isOrderAheadEnabled } = visit;
  // The effect runs after mounting and again if platformUtil changes, so a re-render after a
  // refresh doesn't report the view a second time.
  useEffect(
    () => platformUtil.dispatchEvent("AnalyticsEvent", " checkBackSoonRemoteCheckIn", {}),
    [platformUtil],
  );
  // The refresh button has to follow the note directly, because its negative top margin pulls it
  // over whatever comes before it.
  return (
    <VisitFrame bottom={bottom} leave={() => visit.leaveTheLine()}>
      <CheckbackSoonNote />
      <RefreshBtnVertical onRefreshBtnPress={refreshFunction} />
      <VisitPlace
        partySizeText={t("text.cbs.wait_list_check_back_soon_party_size_prefix", "Party Size")}
        removeBrandImage={isOrderAheadEnabled}
        waitTimeInfo={t(
          "text.cbs.wait_list_check_back_soon_notification_for_table_ready",
          "We’ll text you when your table is ready. Please keep in mind this is not a reservation.",
        )}
      />
      {isOrderAheadEnabled ? (
        <Box p={4}>
          <WCACOrderAhead />
        </Box>
      ) : null}
    </VisitFrame>
  );
});

/**
 * The bottom padding is larger than the top one (10 against 6) to leave room for the refresh
 * button, whose upper half covers the note's lower edge.
 */
const CheckbackSoonNote = () => (
  <VStack
    alignItems="center"
    bg="role.card"
    borderBottomWidth={1}
    borderColor="role.line"
    pb={10}
    pt={6}
    px={4}
    space={2}
  >
    <BrandIcon height={36} iconName="wl-clock-outline" width={36} />
    <Text role="heading" variant="waitlistCheckbackSoonTitle">
      {t("text.cbs.wait_list_check_back_soon_title", "Check Back Soon")}
    </Text>
    <Text maxWidth="336px" variant="waitlistCheckbackSoonBody">
      {t(
        "text.cbs.wait_list_check_back_soon_body",
        "We appreciate your patience as we work to seat you as soon as possible. Due to limited capacity in our dining rooms, the current wait time is longer than expected.",
      )}
    </Text>
  </VStack>
);

/** The refresh button. It overlaps the lower edge of the view above it. */
export const RefreshBtnVertical = observer(function RefreshBtnVertical({
  onRefreshBtnPress,
}: {
  /**
   * The unknown return type accepts plain and async handlers alike. What the handler returns goes
   * back to the submit lock, not to this component.
   */
  onRefreshBtnPress: () => unknown;
}) {
  const visit = useVisit();
  // The handler itself is given to once, not its result, so the lock decides whether to call it.
  // While isBusy is set, the spinner takes the icon's place, but the text stays and the button
  // keeps its name.
  const { isBusy, once } = useSubmitLock();
  // The top margin is minus half the height (44px / 2 = 22px), so the button's middle lies on the
  // edge of the view above. Change both values together. The zIndex keeps the upper half in front
  // of that view.
  return (
    <TrackComp dataLinkInfo={refreshLabel(visit)}>
      <Pressable
        _pressed={{ opacity: 0.8 }}
        alignItems="center"
        alignSelf="center"
        aria-busy={isBusy}
        bg="role.card"
        borderColor="refreshIconColor"
        borderWidth={1}
        direction="row"
        height="44px"
        mt="-22px"
        onPress={() => once(onRefreshBtnPress)}
        px={4}
        radiusValue={8}
        role="button"
        space={2}
        variant="borderRadiusValue"
        zIndex={1}
      >
        {isBusy ? (
          <Spinner color="refreshIconColor" size="sm" />
        ) : (
          <BrandIcon height={18} iconName="refresh-icon" width={18} />
        )}
        <Text variant="refreshIconText">{t("button.waitlist.refresh_button_text", "Refresh")}</Text>
      </Pressable>
    </TrackComp>
  );
});
