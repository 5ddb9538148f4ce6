/*
 * Provides gallery pages for the picture, map and zoom widgets, each on a Stage with sample data.
 * The pages also cover edge cases such as a missing picture, an empty stack and a map without a
 * position.
 */
import { useState } from "react";
import { StyleSheet } from "react-native";
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { brand, Stage } from "../../../../../gallery/stage";
import { CachedImage } from "./cached-image";
import { ImageView } from "./image-view";
import { ImagesStack } from "./images-stack";
import { Map as StaticMap } from "./map";
import { PlatformImage } from "./platform-image";

/**
 * Builds a path on the gallery's own host: "nachos" becomes "/pictures/food/nachos.webp".
 */
const dish = (name: string) => `/pictures/food/${name}.webp`;
const dishes = ["nachos", "greek-salad", "bruschetta"].map(dish);
const styles = StyleSheet.create({ dish: { borderRadius: 12, height: 96, width: 96 } });

/**
 * The stacks take the first 3, 2, 1 and 0 dishes from the same list. The empty one still takes up
 * its width, because the size is set on the outer box.
 */
export const Pictures = () => (
  <Stage>
    <Text>A dish, one that is sold out with a label on it, one whose picture is missing</Text>
    <HStack space={3}>
      <PlatformImage alt="Nachos" imageUri={dish("nachos")} style={styles.dish} />
      <CachedImage showGrayscale source={{ uri: dish("calamari") }} style={styles.dish}>
        <Text bg="role.dark" color="role.onDark" px={2}>
          New
        </Text>
      </CachedImage>
      <PlatformImage imageUri={dish("no-such-dish")} style={styles.dish} />
    </HStack>
    <Text>Past orders: three dishes, two, one, and none</Text>
    <HStack space={10}>
      {[3, 2, 1, 0].map((count) => (
        <ImagesStack
          key={count}
          height={16}
          imageBorderRadius={8}
          imagesArray={dishes.slice(0, count)}
          isURL
          width={10}
        />
      ))}
    </HStack>
  </Stage>
);

/**
 * The prefix uses the page's own origin, so map pictures are requested from the host that serves
 * the gallery. With fromMobile set, the maps show a pin even if a store has a marker picture.
 */
const map = {
  fromMobile: true,
  mapApiUrlPrefix: `${location.origin}/${brand}/map/`,
  mapboxApiAccessToken: "sandbox",
};

/**
 * The first map has a position and rounded corners. The second gives only a height, so its address
 * uses the default position and zoom.
 */
export const Places = () => (
  <Stage>
    <Box h={40}>
      <StaticMap {...map} borderRadius={12} height={160} latitude={28.47} longitude={-81.45} />
    </Box>
    <Box h={20}>
      <StaticMap {...map} height={80} />
    </Box>
  </Stage>
);

export function Zoom() {
  // Starts open, so the page shows the zoom view at once; the button brings it back after closing.
  const [isVisible, setIsVisible] = useState(true);
  const label = "Look closely";
  return (
    <Stage isScreen>
      <Button onPress={() => setIsVisible(true)}>{label}</Button>
      <ImageView imageUrl={dishes[0]} name="Dish" setIsVisible={setIsVisible} visible={isVisible} />
    </Stage>
  );
}
