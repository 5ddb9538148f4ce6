import { Visibility } from "vornix/api/types/wine-locker-types";
import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { ActionSheetWrapper } from "vornix/widgets/sheets/action-sheet-wrapper";
import { SheetTitle } from "vornix/widgets/sheets/sheet-title";
import { IconButton } from "vornix/widgets/small/icon-button";
import { WineButton } from "../../parts/wine-button";
import { otherVisibility } from "./locker-notices";

interface WineLockerStatusChangeConfirmationProps {
  isOpen?: boolean;
  currentVisibility?: string;
  onClose: () => void;
  onPress: () => void;
}

const meaning = {
  [Visibility.Public]:
    "anyone browsing can see your Wine Locker's nickname, the wines it contains, and other Wine Locker Members can see comments that you or others have posted.",
  [Visibility.Private]:
    "Wine Locker can not be viewed by the public, and wine can not be gifted to your locker.",
};

/** The sheet that explains a change of the locker's visibility, with a button to request it. */
export function WineLockerStatusChangeConfirmation(props: WineLockerStatusChangeConfirmationProps) {
  const { isOpen = false, currentVisibility, onClose, onPress } = props;
  const { bottom } = useInsets();
  const target = otherVisibility(currentVisibility);
  const heading = `Your Wine Locker is ${currentVisibility}`;
  return (
    <ActionSheetWrapper
      contentProps={{ bg: "mobileAppAuthBg" }}
      isOpen={isOpen}
      onClose={onClose}
      renderContent={
        <Box pb={`${bottom + 16}px`} pt={4} px={4} width="100%">
          <Text color="role.body" fontSize={16} lineHeight={23} textAlign="center">
            {`Your Wine Locker is currently ${currentVisibility}. If you change it to ${target}; ${meaning[target]}`}
          </Text>
          <WineButton
            isOutlined
            mt={6}
            onPress={onPress}
            title={`Request Change to ${target}`.toUpperCase()}
          />
        </Box>
      }
      title={
        <HStack
          alignItems="center"
          borderBottomWidth={1}
          borderColor="themeSectionSeparator"
          pl="56px"
          width="100%"
        >
          <SheetTitle
            color="role.heading"
            flex={1}
            fontSize={20}
            role="heading"
            textAlign="center"
            variant="title"
          >
            {heading}
          </SheetTitle>
          <IconButton
            boxSize="56px"
            iconName="overlay-header-close"
            iconSize={24}
            label="close"
            onPress={onClose}
          />
        </HStack>
      }
    />
  );
}
