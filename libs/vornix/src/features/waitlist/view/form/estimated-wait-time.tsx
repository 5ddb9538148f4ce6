import { observer } from "mobx-react-lite";
import { WAITLIST_STATUS_TYPES } from "vornix/foundation/restaurant-constants";
import { t } from "vornix/foundation/texts";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandImage } from "vornix/widgets/brand/brand-image";
import { useWaitlist } from "../../use-waitlist";

interface EstimatedWaitTimeProps {
  /** Selects the texts of the edit page. */
  isEditWaitlist?: boolean;
}

const { AVAILABLE, LONGER_WAIT, NO_WAIT, RESTRICT_WAIT, UNAVAILABLE } = WAITLIST_STATUS_TYPES;

/** The estimated wait for the chosen party size. */
export const EstimatedWaitTime = observer(function EstimatedWaitTime({
  isEditWaitlist,
}: EstimatedWaitTimeProps) {
  const { isWaitlistError, joinWaitlistModel } = useWaitlist();
  const { partySize } = joinWaitlistModel;
  // The party size can be empty if the restaurant has no default.
  const isUnknown = !partySize || isWaitlistError;
  const texts = isEditWaitlist ? "text.editwaitlist.estwaittime" : "text.joinwaitlist.estwaittime";
  const title = isUnknown
    ? t("text.joinwaitlist.estwaittime.title.error", "Estimated Wait Time")
    : t(`${texts}.title`, `Estimated Wait Time (Party of ${partySize})`, [partySize]);
  return (
    <VStack
      alignItems="center"
      bg="role.panel"
      mx={4}
      p={4}
      radiusValue={8}
      space={2}
      variant="borderRadiusValue"
    >
      <Text variant="joinWaitlist_EstTime_Title">{title}</Text>
      {partySize || isWaitlistError ? <Wait texts={texts} /> : null}
    </VStack>
  );
});

/** The wait's text. `texts` is the prefix of the screen's text keys. */
const Wait = observer(function Wait({ texts }: { texts: string }) {
  const { isWaitlistError, joinWaitlistModel: model } = useWaitlist();
  const { partySize, estimatedWaitTime } = model;
  const threshold = model.longerWaitTimeThreshold ?? estimatedWaitTime.lowQuote;
  const status = isWaitlistError ? UNAVAILABLE : estimatedWaitTime.waitTimeStatus;
  if (status === AVAILABLE) return <Quote texts={texts} />;
  if (status === NO_WAIT) {
    const text = `There is no wait for party size of ${partySize}. Come on in! We are ready to serve.`;
    return (
      <>
        <BrandImage
          alt="no wait"
          fileName="jw_no_wait"
          height="96px"
          resizeMode="contain"
          width="160px"
        />
        <Text variant="joinWaitlist_EstTime_NoWait_Text">
          {t(`${texts}.nowait`, text, [partySize])}
        </Text>
      </>
    );
  }
  const party = partySize ? ` for the party size of ${partySize}` : "";
  const unavailable = `Because of longer wait times, waitlist is temporarily unavailable${party}.`;
  const others: Record<string, [key: string, english: string]> = {
    [UNAVAILABLE]: ["genericunavailable", unavailable],
    [LONGER_WAIT]: ["longer_wait", `Estimated Wait: ${threshold}+ minutes${party}.`],
    [RESTRICT_WAIT]: ["restrict_wait", unavailable],
  };
  const [key, english] = others[status ?? ""] ?? ["unavailable", unavailable];
  return (
    <Text variant="joinWaitlist_EstTime_Unvailable_Text">
      {t(`${texts}.${key}`, english, [partySize, threshold])}
    </Text>
  );
});

const Quote = observer(function Quote({ texts }: { texts: string }) {
  const { estimatedTime, estimatedWaitTime } = useWaitlist().joinWaitlistModel;
  const { lowQuote, highQuote } = estimatedWaitTime;
  const kept = Number(estimatedTime?.waitListAutoRemoveMinutes ?? 0) + Number(highQuote ?? 0);
  return (
    <VStack alignItems="center">
      <Text variant="joinWaitlist_EstTime_Available_Time">
        {t(`${texts}.quotes`, `${lowQuote} - ${highQuote} mins`, [lowQuote, highQuote])}
      </Text>
      <Text variant="joinWaitlist_EstTime_Available_Text">
        {t(
          `${texts}.available`,
          `We'll hold your spot for ${kept} minutes after your estimated wait time. Please check in with the host when you arrive.`,
          [kept],
        )}
      </Text>
    </VStack>
  );
});
