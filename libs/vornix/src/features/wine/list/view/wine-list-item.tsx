import type { Wine } from "vornix/api/types/wine-list-types";
import { useStore } from "vornix/core/use-store";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { PlatformImage } from "vornix/widgets/media/platform-image";

/** What the screen of a wine offers at its foot: to gift it, or to ask for it. */
export type BottomCTA = "gift" | "add" | false;

interface WineListItemProps {
  wine: Wine;
  /** A link opens the wine instead of the whole row. */
  showViewDetails?: boolean;
  showBottomCTA?: BottomCTA;
  onViewDetailsPress?: () => void;
  /** The group's pages give it as well, without effect. */
  navigation?: unknown;
}

const joined = (separator: string, ...parts: unknown[]) => parts.filter(Boolean).join(separator);

/** A wine in a list: its bottle, its name and where it comes from. */
export function WineListItem(props: WineListItemProps) {
  const { wine, showViewDetails, showBottomCTA = false, onViewDetailsPress } = props;
  const { platformUtil } = useStore();
  const open = () =>
    platformUtil.navigateToRoute("/WineDetails", [
      { name: "wine", value: wine },
      { name: "showBottomCTA", value: showBottomCTA },
    ]);
  const row = (
    <HStack alignItems="center" p={3} space={3}>
      <PlatformImage
        alt={wine.name ?? ""}
        imageUri={wine.imageUrl}
        resizeMode="contain"
        style={{ height: 70, width: 30 }}
      />
      <Box flex={1} space={0.5}>
        <HStack justifyContent="space-between" space={2}>
          <Text flexShrink={1} fontSize={16} fontWeight={500} maxWidth="80%">
            {joined(" ", wine.name, wine.vintage)}
          </Text>
          <Text fontSize={16}>{wine.bottlePrice}</Text>
        </HStack>
        <HStack justifyContent="space-between" space={2}>
          <Text flexShrink={1} fontSize={12} fontWeight={300}>
            {joined(", ", wine.varietalName, wine.subregionName, wine.regionName)}
          </Text>
          <Text fontSize={12}>{wine.bottleSize ? `${wine.bottleSize}ml` : ""}</Text>
        </HStack>
        <Text fontSize={12}>{wine.countryName}</Text>
        {showViewDetails && (
          <Pressable
            alignSelf="flex-start"
            hitSlop={{ top: 8, bottom: 12, left: 12, right: 12 }}
            onPress={onViewDetailsPress}
          >
            <Text color="recommendedWineColor" fontSize={14} underline>
              View Details
            </Text>
          </Pressable>
        )}
      </Box>
    </HStack>
  );
  return showViewDetails ? row : <Pressable onPress={open}>{row}</Pressable>;
}
