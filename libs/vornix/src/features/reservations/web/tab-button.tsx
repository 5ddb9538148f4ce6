import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";

interface TabButtonProps {
  title: string;
  isActive?: boolean;
  onPress: () => void;
}

export const TabButton = ({ title, isActive = false, onPress }: TabButtonProps) => (
  <Pressable
    _pressed={{ opacity: 0.7 }}
    alignItems="center"
    aria-selected={isActive}
    bg={isActive ? "reservationBg" : undefined}
    flex={{ base: 1, md: 0 }}
    flexBasis={{ md: "auto" }}
    justifyContent="center"
    minH="48px"
    onPress={onPress}
    px={{ base: 2, md: 8 }}
    role="tab"
  >
    <Text
      color={isActive ? "reservationsTopTabsLabelFocused" : "reservationsTopTabsLabel"}
      fontSize={14}
      fontWeight={isActive ? 500 : 400}
      textAlign="center"
      textTransform="uppercase"
    >
      {title}
    </Text>
  </Pressable>
);
