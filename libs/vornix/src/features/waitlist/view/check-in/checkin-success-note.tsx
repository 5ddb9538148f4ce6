/*
 * Confirms a check-in with a heading, the guest's place in the line if there is one, and the
 * promise of a text message. RemoteCheckin puts it above the visit's details once the guest has
 * checked in.
 */
import { observer } from "mobx-react-lite";
import { t } from "vornix/foundation/texts";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { placeMessage } from "./place-message";
import { useVisit } from "./use-visit";

export const CheckinSuccessNote = observer(function CheckinSuccessNote() {
  // A guest without a place gives an empty string here, and the middle text is then left out
  // altogether rather than rendered as a blank line.
  const place = placeMessage(useVisit());
  return (
    <VStack alignItems="center" bg="waitlistBannerBg" px={4} py={5} space={1}>
      <BrandIcon height={32} iconName="plain-circle-check-mark" width={32} />
      <Text
        lineHeight={28}
        pt={1}
        role="heading"
        textAlign="center"
        variant="checkinSuccessNoteTitleText"
      >
        {t("text.rc.check_in_success_title", "Thank you for checking in")}
      </Text>
      {place ? (
        <Text fontSize={16} fontWeight={500} maxWidth="100%" variant="checkinSuccessNoteBodyText">
          {place}
        </Text>
      ) : null}
      <Text maxWidth="100%" variant="checkinSuccessNoteBodyText">
        {t("text.rc.check_in_success_body", "We’ll text you when your table is ready. ").trim()}
      </Text>
    </VStack>
  );
});
