import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";

/** Leads from the cart back to the menu. */
export const AddMoreItemButton = ({ onPress }: { onPress: () => void }) => (
  <Pressable
    alignItems="center"
    justifyContent="center"
    minHeight="44px"
    onPress={onPress}
    variant="addMoreItemsButton"
  >
    <Text underline variant="addMoreItemsText">
      Add More Items
    </Text>
  </Pressable>
);
