import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { PlatformImage } from "vornix/widgets/media/platform-image";

/** A pressable rectangle between two corners, in points. */
export interface Area {
  x1: number;
  y1: number;
  x2: number;
  y2: number;
  /** The label for screen readers. */
  name: string;
  /** The page that the area opens on the site. */
  href?: string;
  target?: string;
}

interface ImageImapperProps {
  src: string;
  alt?: string;
  width: number;
  height: number;
  areas: readonly Area[];
  onPress: (index: number, event: unknown) => void;
}

/** A picture with pressable areas. */
export const ImageImapper = ({ src, alt, width, height, areas, onPress }: ImageImapperProps) => (
  <Box height={`${height}px`} width={`${width}px`}>
    <PlatformImage alt={alt} imageUri={src} style={{ height, width }} />
    {areas.map((area, index) => (
      <Pressable
        key={`${area.name}${String(index)}`}
        accessibilityLabel={area.name}
        height={`${area.y2 - area.y1}px`}
        href={area.href}
        hrefAttrs={{ target: area.target }}
        left={`${area.x1}px`}
        onPress={(event) => onPress(index, event)}
        position="absolute"
        role={area.href ? "link" : "button"}
        top={`${area.y1}px`}
        width={`${area.x2 - area.x1}px`}
      />
    ))}
  </Box>
);
