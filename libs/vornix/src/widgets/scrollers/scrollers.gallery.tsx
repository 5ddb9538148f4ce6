import { useRef } from "react";
import type { FlatList, ScrollView } from "react-native";
import { ScrollContainer } from "vornix/features/footer/scroll-container";
import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Stage } from "../../../../../gallery/stage";
import { BrandImage } from "../brand/brand-image";
import { FlatListWithArrows } from "./flat-list-with-arrows";
import { FlatListWithGradients } from "./flat-list-with-gradients";
import { FlatListWithNavigationButtons } from "./flat-list-with-navigation-buttons";
import { GestureHandledScrollView } from "./gesture-handled-scroll-view";
import { HStackWithArrows } from "./h-stack-with-arrows";
import { ScreenSwiper } from "./screen-swiper";
import { ScrollToTop } from "./scroll-to-top";
import { StickyHeader } from "./sticky-header";

const categories = [
  "Appetizers",
  "Soups and Salads",
  "Create Your Own Pasta",
  "Seafood",
  "Family Bundles",
  "Kids",
  "Desserts",
  "Beverages",
];

const Category = ({ name }: { name: string }) => (
  <Text color="role.text" mx={4} my={3}>
    {name.toUpperCase()}
  </Text>
);

const row = {
  data: categories,
  horizontal: true,
  keyExtractor: (name: string) => name,
  renderItem: ({ item }: { item: string }) => <Category name={item} />,
  showsHorizontalScrollIndicator: false,
};

export function Rows() {
  const list = useRef<FlatList<string>>(null);
  return (
    <Stage>
      <FlatListWithGradients {...row} ref={list} />
      <FlatListWithArrows {...row} height="44px" />
      <FlatListWithArrows {...row} data={categories.slice(5)} height="44px" />
      <FlatListWithNavigationButtons {...row} height="44px" width="100%" />
      <HStackWithArrows>
        {categories.map((name) => (
          <Box key={name} flexShrink={0}>
            <Category name={name} />
          </Box>
        ))}
      </HStackWithArrows>
    </Stage>
  );
}

export function Page() {
  const page = useRef<ScrollView>(null);
  return (
    <Stage isScreen>
      <ScrollContainer ref={page}>
        <StickyHeader>
          <HStack justifyContent="center">
            <Category name="Guest favourites" />
          </HStack>
        </StickyHeader>
        {categories.map((name) => (
          <Box key={name} bg="role.panel" height="140px" m={2} p={4}>
            <Text>{name}</Text>
          </Box>
        ))}
        <ScrollToTop containerRef={page} />
      </ScrollContainer>
    </Stage>
  );
}

export const InSheet = () => (
  <Stage>
    <GestureHandledScrollView style={{ height: 200 }}>
      {categories.map((name) => (
        <Category key={name} name={name} />
      ))}
    </GestureHandledScrollView>
  </Stage>
);

export const Slides = () => (
  <Stage isScreen>
    <ScreenSwiper
      activeDotColor="onboardingActiveDotColor"
      backgroundColor="onboardingScreenBGColor"
      buttonBackgroundColor="onboardingButtonBackgroundColor"
      buttonText="Get started"
      buttonTextColor="onboardingButtonTextColor"
      displayScreenSwiperImages={() =>
        ["01", "02", "03", "04"].map((number) => (
          <BrandImage
            key={number}
            alt=""
            fileName={`mobile-onboarding-screen-ios-${number}`}
            height="100%"
            resizeMode="contain"
            width="100%"
          />
        ))
      }
      inactiveDotColor="onboardingInactiveDotColor"
      showBrandLogo
      showButton
      showsButtons
    />
  </Stage>
);
