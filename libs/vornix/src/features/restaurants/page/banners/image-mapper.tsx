import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { PlatformImage } from "vornix/widgets/media/platform-image";

/** A rectangle by its corners, in points. */
export interface Area {
  x1: number;
  y1: number;
  x2: number;
  y2: number;
  /** What screen readers say of it. */
  name: string;
}

interface ImageImapperProps {
  src: string;
  alt?: string;
  width: number;
  height: number;
  areas: readonly Area[];
  onPress: (area: Area, index: number) => void;
}

/** A picture with areas that lead somewhere. */
export const ImageImapper = ({ src, alt, width, height, areas, onPress }: ImageImapperProps) => (
  <Box height={`${height}px`} width={`${width}px`}>
    <PlatformImage alt={alt} imageUri={src} style={{ height, width }} />
    {areas.map((area, index) => (
      <Pressable
        key={`${area.name}${String(index)}`}
        accessibilityLabel={area.name}
        height={`${area.y2 - area.y1}px`}
        left={`${area.x1}px`}
        onPress={() => onPress(area, index)}
        position="absolute"
        role="button"
        top={`${area.y1}px`}
        width={`${area.x2 - area.x1}px`}
      />
    ))}
  </Box>
);
