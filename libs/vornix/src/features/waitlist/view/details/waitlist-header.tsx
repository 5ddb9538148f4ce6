import { Center } from "vornix/ui/elements/center";
import { Text } from "vornix/ui/elements/text";
import { ModalHeader } from "vornix/widgets/dialogs/modal-header";
import { IconButton } from "vornix/widgets/small/icon-button";

interface WaitlistHeaderProps {
  title?: string;
  closeFunction: () => void;
}

/** A header with a close button. */
export const WaitlistHeader = ({ title, closeFunction }: WaitlistHeaderProps) => (
  <ModalHeader
    BackIcon={
      <IconButton
        _pressed={{ opacity: 0.6 }}
        iconName="overlay-header-close"
        iconSize={20}
        label="Close"
        mr={2}
        onPress={() => closeFunction()}
      />
    }
    bgColor="role.card"
    // Keeps the title centred.
    LeftIcon={<Center ml={2} width="44px" />}
    Title={
      <Text flex={1} role="heading" textAlign="center" variant="headerTitle">
        {title || "Waitlist Details"}
      </Text>
    }
  />
);
