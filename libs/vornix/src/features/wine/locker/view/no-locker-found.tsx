import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { publicLinks } from "vornix/api/public-links";
import { useStore } from "vornix/core/use-store";
import { siteAddress } from "vornix/features/menu/site-address";
import { Box } from "vornix/ui/elements/box";
import { Center } from "vornix/ui/elements/center";
import { Pressable } from "vornix/ui/elements/pressable";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { changeRestaurant } from "../../change-restaurant";
import { LocationSearchBar } from "../../list/view/location-search-bar";

const otherAddress =
  "If you are already a Wine Locker Member, and signed up with a different email address, please sign in with the email address associated with the locker.";
const otherPlace =
  "If your Wine Locker is at a different location, please update your location below to view and manage your locker.";

/** Helps a guest who has no locker at the current restaurant to find theirs. */
export const NoLockerFound = observer(function NoLockerFound() {
  const store = useStore();
  const { userProfile } = store.user;
  const contactUs = publicLinks.contactUS;
  return (
    <ScrollView bg="mobileAppAuthBg" contentContainerStyle={{ paddingBottom: 32 }} flex={1}>
      <VStack alignItems="center" bg="background.100" px={6} py={8} space={2}>
        <Text color="role.heading" fontSize={24} fontWeight={700} role="heading" variant="title">
          {`Hi ${userProfile?.firstName ?? ""}`}
        </Text>
        <Text color="role.body" fontSize={16} textAlign="center">
          We are unable to find any locker associated with this email ID
        </Text>
        <Text color="role.body" fontSize={16} fontWeight={700}>
          {userProfile?.login}
        </Text>
      </VStack>
      <Text color="role.heading" fontSize={18} fontWeight={700} p={4} role="heading">
        Here are few things you can try
      </Text>
      <Item number={1}>
        <Words>{otherAddress}</Words>
      </Item>
      <Item number={2}>
        <Words>{otherPlace}</Words>
        <Box mt={3}>
          <LocationSearchBar
            locationName={store.menuList?.orderSettingsModel.deliveryOrPickupLocationName}
            onChange={() => changeRestaurant(store, "WINELOCKER")}
            outline
          />
        </Box>
      </Item>
      <Item number={3} isLast>
        <Pressable
          accessibilityRole="link"
          onPress={() => {
            if (contactUs) store.platformUtil.openLink(siteAddress(contactUs));
          }}
        >
          <Text color="role.body" fontSize={15} lineHeight={22}>
            If you are still having trouble finding your locker, please{" "}
            <Text color="role.action" fontSize={15} underline>
              contact us
            </Text>
            .
          </Text>
        </Pressable>
      </Item>
    </ScrollView>
  );
});

const Words = ({ children }: { children: string }) => (
  <Text color="role.body" fontSize={15} lineHeight={22}>
    {children}
  </Text>
);

interface ItemProps {
  number: number;
  isLast?: boolean;
  children: ReactNode;
}

const Item = ({ number, isLast, children }: ItemProps) => (
  <HStack alignItems="flex-start" px={4} space={3}>
    <Center bg="myWineLockerThingsToTryNumberBg" boxSize="24px" mt={4} rounded="full">
      <Text color="white" fontSize={13} fontWeight={700}>
        {number}
      </Text>
    </Center>
    <Box
      borderBottomWidth={isLast ? 0 : 1}
      borderColor="wineListResultsListItemDividerColor"
      flex={1}
      py={4}
    >
      {children}
    </Box>
  </HStack>
);
