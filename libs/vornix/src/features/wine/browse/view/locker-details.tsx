import { observer } from "mobx-react-lite";
import type { Locker, LockerWine } from "vornix/api/types/wine-locker-types";
import { useStore } from "vornix/core/use-store";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { LongList } from "vornix/widgets/scrollers/long-list";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { shortDate } from "../../parts/short-date";

export const LockerDetails = observer(function LockerDetails(props: { locker: Locker }) {
  const { name, lockerWines = [] } = props.locker;
  const { menuList } = useStore();
  return (
    <Box bg="mobileAppAuthBg" flex={1}>
      <LongList
        data={lockerWines ?? []}
        estimatedItemSize={80}
        keyExtractor={idOf}
        ListHeaderComponent={
          <VStack bg="background.100" p={4} space={1}>
            <Text
              color="role.heading"
              fontSize={20}
              fontWeight={700}
              role="heading"
              variant="title"
            >
              {name}
            </Text>
            <Text color="lockerDetailsSubHeading" fontSize={14}>
              {menuList?.orderSettingsModel.deliveryOrPickupLocationName}
            </Text>
          </VStack>
        }
        renderItem={drawWine}
        showsVerticalScrollIndicator={false}
      />
    </Box>
  );
});

const idOf = ({ id, lockerWineID }: LockerWine) => String(id ?? lockerWineID);
const drawWine = ({ item }: { item: LockerWine }) => <WineRow wine={item} />;

function WineRow({ wine }: { wine: LockerWine }) {
  const { platformUtil } = useStore();
  const { name, vintage, varietalName, createDate, venueWineID } = wine;
  const open = () =>
    platformUtil.navigateToRoute("/WineDetails", [
      { name: "wine", value: wine },
      { name: "showBottomCTAs", value: venueWineID ? "add" : false },
      { name: "showInfoOnly", value: false },
    ]);
  return (
    <Pressable
      accessibilityRole="button"
      borderBottomWidth={1}
      borderColor="lockerDivider"
      mx={4}
      onPress={open}
    >
      <HStack alignItems="center" py={3} space={3}>
        <VStack flex={1} space={0.5}>
          <Text color="lockerDetailsHeading" fontSize={16} fontWeight={500}>
            {[name, vintage].filter(Boolean).join(" ")}
          </Text>
          {varietalName ? (
            <Text color="lockerDetailsSubHeading" fontSize={13}>
              {varietalName}
            </Text>
          ) : null}
          <Text color="lockerDetailsSubHeading" fontSize={13}>
            {`Purchased on: ${shortDate(createDate)}`}
          </Text>
        </VStack>
        <BrandIcon alt="" height={16} iconName="wine-right-arrow" width={20} />
      </HStack>
    </Pressable>
  );
}
