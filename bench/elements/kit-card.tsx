import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";

const ignore = () => {};
const addLabel = "ADD";

/** A dish as a card of ten elements of the kit. One is the text inside the button. */
export function KitCard({ name, price }: { name: string; price: string }) {
  return (
    <Pressable
      bg="white"
      m={1}
      onPress={ignore}
      p={3}
      radiusValue={12}
      shadow={11}
      variant="borderRadiusValue"
    >
      <VStack flex={1} space={1}>
        <Text noOfLines={2} variant="menuItemNameWeight">
          {name}
        </Text>
        <HStack alignItems="center">
          <Text variant="menuItemPrice">{price}</Text>
          <Text color="themeGrey" variant="menuItemCalorieText">
            540 cal
          </Text>
        </HStack>
      </VStack>
      <Box alignItems="center" mt={2}>
        <Text color="themeTextColor" fontSize="xs">
          Gluten free
        </Text>
      </Box>
      <Button onPress={ignore} size="sm">
        {addLabel}
      </Button>
    </Pressable>
  );
}
