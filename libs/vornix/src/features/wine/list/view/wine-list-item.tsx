import type { Wine } from "vornix/api/types/wine-list-types";
import { useStore } from "vornix/core/use-store";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { PlatformImage } from "vornix/widgets/media/platform-image";

/** The button at the bottom of a wine's page: gift the wine, request it, or none. */
export type BottomCTA = "gift" | "add" | false;

interface WineListItemProps {
  wine: Wine;
  /**
   * Shows a link that calls `onViewDetailsPress`. Without the link, the whole row opens the wine.
   */
  showViewDetails?: boolean;
  showBottomCTA?: BottomCTA;
  onViewDetailsPress?: () => void;
  /** Not used, but the group's own pages may pass it. */
  navigation?: unknown;
}

const joined = (separator: string, ...parts: unknown[]) => parts.filter(Boolean).join(separator);

/** A wine's row in a list. */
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
