/*
 * Renders a fixed note with a bold label and two paragraphs; the template string adds the space
 * after the label and the blank line between the paragraphs.
 */
import { Text } from "vornix/ui/elements/text";

const access =
  "Keyholders have access to your Wine Locker both in the restaurant and via this app. ";
const limits =
  "They have your permission to consume wines from your locker, but they can not gift your wines to others, view your locker history, comment on your wine or on other wine lockers, or add or view other keyholders";

/** The note that explains what keyholders may do. */
export const KeyholdersNote = () => (
  <Text color="role.body" fontSize={13} lineHeight={19} mt={6}>
    <Text color="role.body" fontSize={13} fontWeight={700}>
      Note:
    </Text>
    {` ${access}\n\n${limits}`}
  </Text>
);
