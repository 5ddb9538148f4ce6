import { useEffect, useRef, useState } from "react";
import { type FlatList as NativeFlatList, useWindowDimensions, type ViewToken } from "react-native";
import type { HeroMedia } from "vornix/api/types/app-attributes";
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { FlatList } from "vornix/ui/elements/flat-list";
import { HStack } from "vornix/ui/elements/stack";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { HeroPicture } from "./hero-picture";

interface HeroImageProps {
  heroMedias: { heroMedia: readonly HeroMedia[]; mobileHeroMedia: readonly HeroMedia[] };
}

/** A carousel of large pictures above the menu. */
export function HeroImage({ heroMedias }: HeroImageProps) {
  const isNarrow = useIsNarrow();
  const { width } = useWindowDimensions();
  const media = isNarrow ? heroMedias.mobileHeroMedia : heroMedias.heroMedia;
  const list = useRef<NativeFlatList<HeroMedia>>(null);
  const [current, setCurrent] = useState(0);
  const [follow] = useState(() => ({ changed }: { changed: ViewToken[] }) => {
    const shown = changed.find(({ isViewable }) => isViewable);
    if (typeof shown?.index === "number") setCurrent(shown.index);
  });
  const hasMore = media.length > 1;
  useEffect(() => {
    if (hasMore) list.current?.scrollToOffset({ animated: true, offset: current * width });
  }, [current, hasMore, width]);
  return (
    <Box>
      <FlatList
        data={media}
        decelerationRate="fast"
        getItemLayout={(_, index) => ({ index, length: width, offset: index * width })}
        horizontal
        keyExtractor={({ url }, index) => `${index} ${url}`}
        onViewableItemsChanged={follow}
        pagingEnabled
        ref={list}
        renderItem={({ item }) => <HeroPicture {...item} width={`${width}px`} />}
        showsHorizontalScrollIndicator={false}
        viewabilityConfig={halfSeen}
      />
      {hasMore && (
        <HStack bottom={0} justifyContent="center" left={0} position="absolute" right={0}>
          {media.map(({ url }, index) => (
            <TrackComp className="trackContent" dataLinkInfo="hero image | icon" key={url}>
              <Button
                accessibilityLabel={`Picture ${index + 1}`}
                aria-current={index === current}
                boxSize="44px"
                onPress={() => setCurrent(index)}
                variant="unstyled"
              >
                <Dot isFilled={index === current} />
              </Button>
            </TrackComp>
          ))}
        </HStack>
      )}
    </Box>
  );
}

const halfSeen = { itemVisiblePercentThreshold: 51 };

const Dot = ({ isFilled }: { isFilled: boolean }) => (
  <BrandIcon
    alt="carousel-dot"
    height={{ base: 8, md: 12 }}
    iconName={isFilled ? "carousel-dot-filled" : "carousel-dot-empty"}
    width={{ base: 8, md: 12 }}
  />
);
