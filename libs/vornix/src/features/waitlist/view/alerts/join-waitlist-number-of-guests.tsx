import { observer } from "mobx-react-lite";
import { useState } from "react";
import { useStore } from "vornix/core/use-store";
import { Box } from "vornix/ui/elements/box";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { FilledButton } from "vornix/widgets/dialogs/two-buttons";
import { useWaitlist } from "../../use-waitlist";
import { PartySizes } from "../form/party-sizes";

interface JoinWaitlistNumberOfGuestsProps {
  /**
   * If true, the CONFIRM button sends the chosen size. Otherwise the size goes into the form at
   * once.
   */
  editingPartySize?: boolean;
  onClose?: () => void;
}

/** The choice of the party size, with a note for larger parties. */
export const JoinWaitlistNumberOfGuests = observer(function JoinWaitlistNumberOfGuests({
  editingPartySize,
  onClose,
}: JoinWaitlistNumberOfGuestsProps) {
  const { platformUtil } = useStore();
  const waitlist = useWaitlist();
  const { joinWaitlistModel: model } = waitlist;
  const { minPartySize, maxPartySize, partySize, phoneInfo } = model;
  const [chosen, setChosen] = useState(partySize);
  function confirm() {
    onClose?.();
    if (chosen) void waitlist.editPartySize(chosen);
  }
  function choose(size: number) {
    if (editingPartySize) setChosen(size);
    else model.partySize = size;
  }
  return (
    <VStack py={5} space={4} width="100%">
      <Text fontSize={16} px={4} role="heading">
        Number of Guests
      </Text>
      <PartySizes
        largest={maxPartySize}
        onSelect={choose}
        selected={editingPartySize ? chosen : partySize}
        smallest={minPartySize}
      />
      <Text color="role.muted" fontSize={12} px={4}>
        <Text color="secondary.300">Note:</Text>
        {` For parties of ${maxPartySize + 1} or more, please call the restaurant ${phoneInfo ? "at " : ""}`}
        {phoneInfo ? (
          <Text
            color="secondary.300"
            onPress={() => void platformUtil.openLink(`tel:${phoneInfo}`)}
          >
            {`${phoneInfo} `}
          </Text>
        ) : null}
        to check the availability.
      </Text>
      {editingPartySize ? (
        <Box px={4}>
          <FilledButton flex={undefined} isDisabled={chosen === partySize} onPress={confirm}>
            CONFIRM
          </FilledButton>
        </Box>
      ) : null}
    </VStack>
  );
});
