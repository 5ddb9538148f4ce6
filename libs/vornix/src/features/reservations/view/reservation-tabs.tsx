import { observer } from "mobx-react-lite";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useReservation } from "../use-reservation";

const labels = ["Reserve a Table", "My Reservations"];

/** The tabs for the form and for the guest's reservations. */
export const ReservationTabs = observer(function ReservationTabs() {
  const { reservationModel: model } = useReservation();
  return (
    <HStack bg="reservationsTopTabsBg" role="tablist">
      {labels.map((label, index) => (
        <Tab
          focused={index === (model.activeTabIndex || 0)}
          key={label}
          label={label}
          onPress={() => {
            model.activeTabIndex = index;
          }}
        />
      ))}
    </HStack>
  );
});

interface TabProps {
  label: string;
  focused: boolean;
  onPress: () => void;
}

const Tab = ({ label, focused, onPress }: TabProps) => (
  <Pressable
    _pressed={{ opacity: 0.7 }}
    alignItems="center"
    aria-selected={focused}
    bg={focused ? "mobileAppAuthBg" : undefined}
    flex={1}
    justifyContent="center"
    minH="48px"
    onPress={onPress}
    px={2}
    role="tab"
  >
    <Text
      color={focused ? "reservationsTopTabsLabelFocused" : "reservationsTopTabsLabel"}
      fontSize={14}
      fontWeight={focused ? 500 : 400}
      textAlign="center"
      textTransform="uppercase"
    >
      {label}
    </Text>
  </Pressable>
);
