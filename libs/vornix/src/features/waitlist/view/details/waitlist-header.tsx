import { Center } from "vornix/ui/elements/center";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import { ModalHeader } from "vornix/widgets/dialogs/modal-header";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

interface WaitlistHeaderProps {
  title?: string;
  closeFunction: () => void;
}

/** The title of a screen about the guest's place in line, with its cross. */
export const WaitlistHeader = ({ title, closeFunction }: WaitlistHeaderProps) => (
  <ModalHeader
    BackIcon={
      <Pressable
        _pressed={{ opacity: 0.6 }}
        accessibilityLabel="Close"
        alignItems="center"
        boxSize="44px"
        justifyContent="center"
        mr={2}
        onPress={() => closeFunction()}
        role="button"
      >
        <BrandIcon height={20} iconName="overlay-header-close" width={20} />
      </Pressable>
    }
    bgColor="role.card"
    // Keeps the title in the middle.
    LeftIcon={<Center ml={2} width="44px" />}
    Title={
      <Text flex={1} role="heading" textAlign="center" variant="headerTitle">
        {title || "Waitlist Details"}
      </Text>
    }
  />
);
