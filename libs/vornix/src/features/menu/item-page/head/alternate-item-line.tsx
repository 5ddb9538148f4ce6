import { Box } from "vornix/ui/elements/box";
import { Image } from "vornix/ui/elements/image";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import { useSiteLink } from "vornix/widgets/tracking/use-site-link";
import { dishAddress } from "../../show-dish";
import type { AlternateItem } from "./alternate-item";

interface AlternateItemLineProps {
  item: AlternateItem;
  name: string;
  /** Opens the dish in the app. */
  inApp: () => void;
  /** Set in sheets, which can't open another dish. */
  isDisabled: boolean;
}

/** A link to another version of the dish, such as a gluten-sensitive one. */
export function AlternateItemLine({ item, name, inApp, isDisabled }: AlternateItemLineProps) {
  const { kind, text, imageUrl, slug, id } = item;
  const link = useSiteLink(dishAddress(`${slug}/${id}`), { inApp });
  if (!kind) return null;
  return (
    <Pressable
      alignItems="center"
      direction="row"
      isDisabled={isDisabled}
      minHeight="44px"
      space={2}
      {...(!isDisabled && link)}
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
