/*
 * Provides the closing screens of a visit: removed from the line, table ready, party seated and
 * meal finished. They share WaitlistStatusScreen and differ in icon, heading and body text. Its
 * layout splits the height into two equal halves: the message sits at the bottom of the upper one,
 * just above the middle of the screen, and the picture at the bottom of the lower one. Choosing
 * between the screens is left to the caller, as none of them checks the visit's state.
 */
import { observer } from "mobx-react-lite";
import type { IconName } from "vornix/assets/icon-names";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandImage } from "vornix/widgets/brand/brand-image";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

interface WaitlistStatusScreenProps {
  /**
   * Typed as IconName, so a name outside that type is rejected at compile time.
   */
  iconName: IconName;
  headerText: string;
  bodyText: string;
}

/** A message about the end of the wait. */
export const WaitlistStatusScreen = (props: WaitlistStatusScreenProps) => (
  <Box bg="waitlistStatusScreenBg" flex={1}>
    <VStack alignItems="center" flex={1} justifyContent="flex-end" px={6} space={3}>
      <BrandIcon height={36} iconName={props.iconName} width={36} />
      <Text role="heading" variant="clearedWaitlistHeaderText">
        {props.headerText}
      </Text>
      <Text variant="clearedWaitlistBodyText">{props.bodyText}</Text>
    </VStack>
    <Box flex={1} justifyContent="flex-end">
      <BrandImage
        alt=""
        fileName="remote-checkin-bg-img"
        height="120px"
        resizeMode="cover"
        width="100%"
      />
    </Box>
  </Box>
);

/**
 * Sends the guest to the host in case of a mistake, as the screen has no button of its own for
 * rejoining the line.
 */
export const RemovedFromWaitlist = () => (
  <WaitlistStatusScreen
    bodyText={t(
      "text.rfwl.removed_from_waitlist_body_text",
      "Please visit the host if you feel you received this in error.",
    )}
    headerText={t(
      "text.rfwl.removed_from_waitlist_header_text",
      "You are no longer on the wait list!",
    )}
    iconName="exclamation-circle"
  />
);

/**
 * Here the guest still has to act, by returning to the host stand; PartySeated is for the step
 * after that.
 */
export const ClearedWaitlist = () => (
  <WaitlistStatusScreen
    bodyText={t(
      "text.cw.clear_waitlist_body_text",
      "Please return to the host stand to be seated.",
    )}
    headerText={t("text.cw.clear_waitlist_header_text", "Your table is ready!")}
    iconName="dark-waitlist-circle-check-mark"
  />
);

/**
 * An observer, unlike the other screens here, because it reads the brand from the store and has to
 * follow it if the attributes arrive after the first render.
 */
export const PartySeated = observer(function PartySeated() {
  // The || operator also catches an empty description, which ?? would let through. Without a brand
  // the text reads "Thank you for choosing us!".
  const brand = useStore().common.appAttributes?.concept?.conceptCodeDesc || "us";
  // The brand is passed twice: inside the fallback sentence, and in the list of values for a text
  // found under the key.
  return (
    <WaitlistStatusScreen
      bodyText={t(
        "text.ps.party_seated_body_text",
        `Thank you for choosing ${brand}! We hope you enjoy your meal.`,
        [brand],
      )}
      headerText={t("text.ps.party_seated_header_text", "Your party has been seated.")}
      iconName="dark-waitlist-circle-check-mark"
    />
  );
});

/**
 * Takes no data from the visit or the store, so it can be shown after the visit itself is over.
 */
export const CompletedWaitlist = () => (
  <WaitlistStatusScreen
    bodyText={t("text.cw.completed_waitlist_body_text", "Visit us again soon.")}
    headerText={t("text.cw.completed_waitlist_header_text", "Thank you for dining with us!")}
    iconName="meal"
  />
);
