import { observer } from "mobx-react-lite";
import { useRef, useState } from "react";
import { type ScrollView as NativeScrollView, useWindowDimensions } from "react-native";
import type { Targeter } from "vornix/api/types/restaurant-types";
import { useStore } from "vornix/core/use-store";
import { inBackground } from "vornix/foundation/guards/in-background";
import { Box } from "vornix/ui/elements/box";
import { Center } from "vornix/ui/elements/center";
import { Pressable } from "vornix/ui/elements/pressable";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { type LinkPress, useFollow, wantsOtherTab } from "vornix/widgets/tracking/use-follow-link";
import { usePageModel } from "../use-page-model";
import { type Banner, layOutBanner } from "./banner-areas";
import { followBanner, needsRestaurant } from "./follow-banner";
import { ImageImapper } from "./image-mapper";

interface ImageMapperCarouselProps {
  data?: Targeter | null;

  // The group's own pages pass these two. They have no effect.
  navigation?: unknown;
  joinWaitlistHandler?: () => unknown;
}

/** The advertisements for the restaurant: a text, or pictures with links. */
export function ImageMapperCarousel({ data }: ImageMapperCarouselProps) {
  const { Title, Description, metadata = [] } = data ?? {};
  if (!Title && !Description) return metadata.length ? <Banners banners={metadata} /> : null;
  return (
    <Box bg="role.dark" px={5} py={5}>
      {Title ? (
        <Text mb={1} role="heading" variant="restDetails_TextMapper_Title">
          {Title}
        </Text>
      ) : null}
      {Description ? <Text variant="restDetails_TextMapper_Description">{Description}</Text> : null}
    </Box>
  );
}

const Banners = observer(function Banners({ banners }: { banners: Banner[] }) {
  const root = useStore();
  const isSite = !useIsPhoneApp();
  const follow = useFollow();
  const { width } = useWindowDimensions();
  const bannerWidth = Math.min(width, 800);
  const { selectedRestaurantInLocation: restaurant } = usePageModel();
  const scroller = useRef<NativeScrollView>(null);
  const [current, setCurrent] = useState(0);

  function press({ buttons }: Banner, index: number, event: LinkPress) {
    const { buttonLink = "", data_link_info, target } = buttons?.[index] ?? {};
    root.platformUtil.dispatchEvent("AnalyticsEvent", "RD_BANNER_BUTTON_CLICK", { data_link_info });
    if (isSite && !needsRestaurant(buttonLink)) return follow(event, buttonLink, target);
    if (!restaurant || (isSite && wantsOtherTab(event))) return;
    if (isSite) event.preventDefault();
    inBackground(Promise.resolve(followBanner(root, restaurant, buttonLink)));
  }
  function turnTo(index: number) {
    setCurrent(index);
    scroller.current?.scrollTo({ animated: true, x: index * width });
  }
  return (
    <Box>
      <ScrollView
        horizontal
        onScroll={({ nativeEvent }) =>
          setCurrent(Math.round(nativeEvent.contentOffset.x / Math.max(width, 1)))
        }
        pagingEnabled
        ref={scroller}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
      >
        {banners.map((banner) => (
          <Center key={banner.imageUrl} width={`${width}px`}>
            <ImageImapper
              {...layOutBanner(banner, bannerWidth, isSite)}
              alt={banner.imageAltText}
              onPress={(index, event) => press(banner, index, event as LinkPress)}
              src={banner.imageUrl}
              width={bannerWidth}
            />
          </Center>
        ))}
      </ScrollView>
      {banners.length > 1 && (
        <HStack
          bottom={0}
          justifyContent="center"
          left={0}
          pointerEvents="box-none"
          position="absolute"
          right={0}
        >
          {banners.map(({ imageUrl }, index) => (
            <Pressable
              key={imageUrl}
              accessibilityLabel={`Picture ${index + 1}`}
              aria-current={index === current}
              onPress={() => turnTo(index)}
              pt={4}
              px={2}
              pb={2}
              role="button"
            >
              <BrandIcon
                alt=""
                height={10}
                iconName={index === current ? "carousel-dot-filled" : "carousel-dot-empty"}
                width={10}
              />
            </Pressable>
          ))}
        </HStack>
      )}
    </Box>
  );
});
