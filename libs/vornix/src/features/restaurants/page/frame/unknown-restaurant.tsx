import { useStore } from "vornix/core/use-store";
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { Center } from "vornix/ui/elements/center";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { PageHeader } from "./page-header";

/** Shown if the page has no restaurant to load. */
export const UnknownRestaurant = ({ goBack }: { goBack: () => void }) => (
  <Box bg="role.page" flex={1}>
    <PageHeader goBack={goBack} />
    <NoRestaurant />
  </Box>
);

export const NoRestaurant = () => (
  <Center flex={1} px={8} py={10} space={5}>
    <BrandIcon alt="" height={72} iconName="no-location" width={72} />
    <Text color="role.body" fontSize={16} textAlign="center">
      We can't find this restaurant.
    </Text>
    <FindRestaurantButton />
  </Center>
);

export function FindRestaurantButton() {
  const { platformUtil } = useStore();
  return (
    <Button
      _text={{ color: "white" }}
      bg="secondary.300"
      onPress={() => platformUtil.navigateToRoute("/PreferredLocation")}
      px={8}
      radiusValue={8}
      variant="borderRadiusValue"
    >
      FIND A RESTAURANT
    </Button>
  );
}
