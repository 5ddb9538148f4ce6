import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { useStore } from "vornix/core/use-store";
import { phoneOfType } from "vornix/features/restaurants/phone-of-type";
import { formatPhoneNumber } from "vornix/foundation/phone";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { extraTouchArea } from "vornix/widgets/layout/touch-area";
import { useWaitlist } from "../../use-waitlist";
import { PartySizes } from "./party-sizes";

interface NumberOfGuestsProps {
  /** Selects the texts of the edit page. */
  isEditWaitlist?: boolean;
}

/** The choice of the party size. */
export const NumberOfGuests = observer(function NumberOfGuests({
  isEditWaitlist,
}: NumberOfGuestsProps) {
  const { joinWaitlistModel: model } = useWaitlist();
  const { restMinPartySize, restMaxPartySize, restDefaultPartySize } =
    model.restaurantDetail?.partySizeInfo ?? {};
  const selected = model.partySize || restDefaultPartySize;
  const [first] = useState(selected);
  useEffect(
    () => model.setIsWaitlisNumberOfGuestsChange(selected !== first),
    [model, selected, first],
  );

  return (
    <Box space={3}>
      <Text my={0} pl={0} role="heading" variant="joinWaitlist_Guests_Title">
        {isEditWaitlist
          ? t("text.editwaitlist.guests.title", "Select number of guests")
          : t("text.joinwaitlist.guests.title", "Select number of guests")}
      </Text>
      <PartySizes
        largest={restMaxPartySize}
        onSelect={(size) => {
          model.partySize = size;
        }}
        selected={selected}
        smallest={restMinPartySize}
      />
      <LargeParties isEditWaitlist={isEditWaitlist} />
    </Box>
  );
});

const LargeParties = observer(function LargeParties({ isEditWaitlist }: NumberOfGuestsProps) {
  const { platformUtil } = useStore();
  const { restaurantDetail } = useWaitlist().joinWaitlistModel;
  const largest = restaurantDetail?.partySizeInfo?.restMaxPartySize;
  const number = phoneOfType(restaurantDetail?.contactDetail?.phoneDetail, "Primary")?.phoneNumber;
  if (!largest || !number) return null;
  const screen = isEditWaitlist ? "editwaitlist" : "joinwaitlist";
  return (
    <Box alignItems="center" px={4}>
      <Text fontSize={12} textAlign="center" variant="joinWaitlist_Guests_Note">
        {t(
          `text.${screen}.guests.phone`,
          `For more than ${largest} guests, please call the restaurant at`,
          [largest],
        )}
      </Text>
      <HStack flexWrap="wrap" justifyContent="center" space={1}>
        <Pressable
          onPress={() => void platformUtil.openLink(`tel:${number}`)}
          role="link"
          {...extraTouchArea(14)}
        >
          <Text fontSize={12} variant="joinWaitlist_Guests_PhoneNumber">
            {formatPhoneNumber(number)}
          </Text>
        </Pressable>
        <Text fontSize={12} variant="joinWaitlist_Guests_Note">
          {t(`text.${screen}.guests.availability`, "to check the availability.")}
        </Text>
      </HStack>
    </Box>
  );
});
