import type { DecodedMenuItem } from "vornix/features/menu/listing/decoded-menu";
import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useMenuWidth } from "./use-menu-width";
import { ViewMore } from "./view-more";

/** Lists items for information only, such as beers. */
export const NewMenuListingList = ({ items }: { items: readonly DecodedMenuItem[] }) => (
  <HStack flexWrap="wrap" justifyContent="space-between" rowGap={3} width={useMenuWidth()}>
    {items.map((item) => (
      <Box key={item.id} width={{ base: "100%", lg: "49%" }}>
        <NewListCard
          description={item.longDescription}
          displayCalorie={item.displayCalorie}
          name={item.name}
          values={item.fields}
        />
      </Box>
    ))}
  </HStack>
);

interface NewListCardProps {
  name: string;
  /** Short facts, such as a beer's style, strength and origin. */
  values?: readonly (string | undefined)[];
  description?: string;
  displayCalorie?: string;
}

export const NewListCard = ({ name, values, description, displayCalorie }: NewListCardProps) => (
  <Box
    bg="background.100"
    p={4}
    radiusValue={8}
    space={1}
    variant="borderRadiusValue"
    _web={{ minHeight: "165px" }}
  >
    <Text fontSize="xl" fontWeight={600}>
      {name}
    </Text>
    {displayCalorie ? <Text>{displayCalorie}</Text> : null}
    <HStack alignItems="center" columnGap={2} flexWrap="wrap">
      {values?.filter(Boolean).map((value, index, all) => (
        <HStack alignItems="center" key={value} space={2}>
          <Text fontSize="md" fontWeight={400}>
            {value}
          </Text>
          {index < all.length - 1 && <Box bg="themeSectionTextDark" height="14px" width="1px" />}
        </HStack>
      ))}
    </HStack>
    <ViewMore addViewMoreToggle description={description} maxHeight={35}>
      <Text fontSize="sm" fontWeight={200} lineHeight="17px">
        {description}
      </Text>
    </ViewMore>
  </Box>
);
