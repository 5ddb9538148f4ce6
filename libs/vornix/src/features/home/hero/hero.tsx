import { observer } from "mobx-react-lite";
import { type ComponentType, Suspense, useState } from "react";
import { useStore } from "vornix/core/use-store";
import { getEnvProps } from "vornix/foundation/environment";
import { Box } from "vornix/ui/elements/box";
import { BrandImage } from "vornix/widgets/brand/brand-image";
import { useIsIdle } from "vornix/widgets/hooks/use-is-idle";
import { LocationName } from "./location-name";

const fill = { bottom: 0, left: 0, position: "absolute", right: 0, top: 0 } as const;

/** Fades the lower edge into the page's background. */
const fade = {
  linearGradient: {
    colors: ["linearGradientTransparent", "HomeScreenlinearGradientBackgroundColor"],
    start: [0, 0],
    end: [0, 0.9],
  },
} as const;

export interface FilmProps {
  address: string;
  /** Called when the film's first frame shows. */
  onShown: () => void;
}

interface HeroProps {
  Film: ComponentType<FilmProps>;
  isFilmShown: boolean;
  onFilmShown: () => void;
}

/**
 * The brand's film or picture. Its first height becomes its minimum, so that content that loads
 * later doesn't move the buttons.
 */
export const Hero = observer(function Hero({ Film, isFilmShown, onFilmShown }: HeroProps) {
  const { configs } = useStore().common.appAttributes ?? {};
  const film = configs?.homescreenVideoURL || getEnvProps().HOME_SCREEN_VIDEO_URL;
  const isIdle = useIsIdle();
  const [height, setHeight] = useState(0);
  return (
    <Box
      flexGrow={1}
      flexShrink={0}
      minHeight={height ? `${height}px` : "220px"}
      onLayout={({ nativeEvent }) => setHeight((known) => known || nativeEvent.layout.height)}
    >
      <Box {...fill} overflow="hidden">
        {!isFilmShown && (
          <BrandImage alt="" fileName="hero-image" height="100%" resizeMode="cover" width="100%" />
        )}
        {film && isIdle ? (
          <Suspense fallback={null}>
            <Film address={film} onShown={onFilmShown} />
          </Suspense>
        ) : null}
      </Box>
      <Box {...fill} bg={fade} height="40px" top="auto" />
      <LocationName />
    </Box>
  );
});
