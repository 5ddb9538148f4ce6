import { hasText, t } from "vornix/foundation/texts";
import { Text } from "vornix/ui/elements/text";

const key = "text.joinwaitlist.waittime.note";

/** The brand's own note about waiting, if it has one. */
export function WaitTimeInfo() {
  const note = hasText(key) ? t(key) : "";
  if (!note) return null;
  return (
    <Text px={4} textAlign="center" variant="joinWaitlist_WaitTimeInfo_Text">
      {note}
    </Text>
  );
}
