import type { ReactNode } from "react";
import { Visibility } from "vornix/api/types/wine-locker-types";
import { Box } from "vornix/ui/elements/box";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Modal } from "vornix/ui/overlay/modal";
import { ModalContent } from "vornix/ui/overlay/modal-parts";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { WineButton } from "../../parts/wine-button";

interface NoticeProps {
  isOpen: boolean;
  onClose: () => void;
  title: string;
  children: ReactNode;
}

const Notice = ({ isOpen, onClose, title, children }: NoticeProps) => (
  <Modal isOpen={isOpen} onClose={onClose}>
    <ModalContent accessibilityLabel={title} bg="mobileAppAuthBg" p={0} width="92%">
      <Text
        color="role.heading"
        fontSize={18}
        fontWeight={700}
        p={4}
        textAlign="center"
        variant="modalWrapper_headerText"
      >
        {title}
      </Text>
      <Box bg="dividerBackgroundColor" height="1px" />
      <VStack p={4} space={4}>
        {children}
        <WineButton mt={2} onPress={onClose} title="OK" />
      </VStack>
    </ModalContent>
  </Modal>
);

const Words = ({ children }: { children: string }) => (
  <Text color="role.body" fontSize={14} lineHeight={20}>
    {children}
  </Text>
);

export const otherVisibility = (current?: string) =>
  current === Visibility.Public ? Visibility.Private : Visibility.Public;

interface VisibilityChangeRequestedProps {
  currentVisibility?: string;
  changeRequested: boolean;
  setChangeRequested: (isOpen: boolean) => void;
}

/** Confirms a request to change the locker's visibility. */
export function VisibilityChangeRequested(props: VisibilityChangeRequestedProps) {
  const { currentVisibility, changeRequested, setChangeRequested } = props;
  const target = otherVisibility(currentVisibility);
  const received = `Your request to change your Wine Locker to ${target} has been received. It will take 1-2 business days for your request to process.`;
  const confirmed = `You will receive an email confirmation once your Wine Locker is changed to ${target}.`;
  return (
    <Notice
      isOpen={changeRequested}
      onClose={() => setChangeRequested(false)}
      title="Change Requested"
    >
      <Words>{received}</Words>
      <Words>{confirmed}</Words>
    </Notice>
  );
}

interface PrivatePublicLockerPopupProps {
  showPrivateLockerPopup: boolean;
  setShowPrivateLockerPopup: (isOpen: boolean) => void;
}

const privateLocker =
  "Private wine lockers can not be viewed by the public, and wine can not be gifted to your locker.";
const publicLocker =
  "If your wine locker is public; anyone browsing can see your wine locker's nickname, the wines it contains, and other wine locker Members can see comments that you or others have posted.";
const unlockedLocker =
  "When unlocked, your locker can receive wines gifted to you and you can also gift wines from your locker.";

/** Explains private and public lockers. */
export const PrivatePublicLockerPopup = (props: PrivatePublicLockerPopupProps) => (
  <Notice
    isOpen={props.showPrivateLockerPopup}
    onClose={() => props.setShowPrivateLockerPopup(false)}
    title="Private/Public Locker"
  >
    <HStack space={3}>
      <BrandIcon alt="lock icon" height={32} iconName="lock-black" width={32} />
      <Box flex={1}>
        <Words>{privateLocker}</Words>
      </Box>
    </HStack>
    <HStack space={3}>
      <BrandIcon alt="unlocked icon" height={32} iconName="lock-unlocked-black" width={32} />
      <VStack flex={1} space={3}>
        <Words>{publicLocker}</Words>
        <Words>{unlockedLocker}</Words>
      </VStack>
    </HStack>
  </Notice>
);

interface ChangeRequestPopupProps {
  showChangeRequestedPopup: boolean;
  setShowChangeRequestedPopup: (isOpen: boolean) => void;
}

const openingReceived =
  "our request to change your Wine Locker to Public has been received. It will take 1-2 working days for your request to process. ";
const openingConfirmed =
  "You will get an email confirmation once your Wine Locker is changed to Public.";

/** Confirms a request to make the locker public. */
export const ChangeRequestPopup = (props: ChangeRequestPopupProps) => (
  <Notice
    isOpen={props.showChangeRequestedPopup}
    onClose={() => props.setShowChangeRequestedPopup(false)}
    title="Change Requested"
  >
    <Words>{openingReceived}</Words>
    <Words>{openingConfirmed}</Words>
  </Notice>
);
