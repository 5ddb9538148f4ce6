import { Button } from "vornix/ui/elements/button";
import { Text } from "vornix/ui/elements/text";
import { useSiteLink } from "vornix/widgets/tracking/use-site-link";

interface AddMoreItemButtonProps {
  onPress: () => void;
  /** The category at which the site's menu opens. */
  defaultCategory?: string | null;
}

/** A link from the cart back to the menu. */
export function AddMoreItemButton({ onPress, defaultCategory }: AddMoreItemButtonProps) {
  const link = useSiteLink(defaultCategory ? `/menu/${defaultCategory}` : "/menu", {
    dataLinkInfo: "cart | add more items",
    onPress,
  });
  return (
    <Button {...link} minHeight="44px" variant="addMoreItemsButton">
      <Text underline variant="addMoreItemsText">
        Add More Items
      </Text>
    </Button>
  );
}
