import { Box } from "vornix/ui/elements/box";
import { Image } from "vornix/ui/elements/image";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import type { AlternateItem } from "./alternate-item";

interface AlternateItemLineProps {
  item: AlternateItem;
  name: string;
  /** Nothing opens from a sheet. */
  onPress?: () => void;
}

/** Leads to the same dish in another form. */
export function AlternateItemLine({ item, name, onPress }: AlternateItemLineProps) {
  const { kind, text, imageUrl } = item;
  if (!kind) return null;
  return (
    <Pressable
      alignItems="center"
      direction="row"
      isDisabled={!onPress}
      minHeight="44px"
      onPress={onPress}
      space={2}
    >
      {kind === "button" ? (
        <Box bg="role.dark" px={1.5} py={0.5} rounded="sm">
          <Text color="white" fontSize="xs">
            GS
          </Text>
        </Box>
      ) : (
        <Image alt={name} boxSize={6} resizeMode="contain" source={{ uri: imageUrl }} />
      )}
      <Text color="infoLinkColor" flexShrink={1}>
        {kind === "button" ? text : "Also available as a Gluten Sensitive Item."}
      </Text>
    </Pressable>
  );
}
