import type { AppAttributes, HeroMedia } from "vornix/api/types/app-attributes";
import { Box } from "vornix/ui/elements/box";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { PlatformImage } from "vornix/widgets/media/platform-image";

const height = { base: 40, md: 64 };

/** A large picture at the top of a page. */
export const HeroPicture = ({ url, imgAltText, width }: HeroMedia & { width: string }) => (
  <Box height={height} nativeID="scroll-image" width={width}>
    <PlatformImage
      alt={imgAltText ?? ""}
      imageUri={url}
      resizeMode="cover"
      style={{ height: "100%", width: "100%" }}
    />
  </Box>
);

/** The brand's first hero picture, if any. Reserves its space until the settings load. */
export function PrerenderedHero({ attributes }: { attributes?: Partial<AppAttributes> | null }) {
  const isNarrow = useIsNarrow();
  if (!attributes) return <Box height={height} />;
  const { heroMedia, mobileHeroMedia } = attributes;
  const [hero] = (heroMedia && mobileHeroMedia && (isNarrow ? mobileHeroMedia : heroMedia)) ?? [];
  return hero ? <HeroPicture {...hero} width="100%" /> : null;
}
