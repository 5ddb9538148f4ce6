import { Image, Pressable as NativePressable, StyleSheet, View } from "react-native";
import Svg, { Path } from "react-native-svg";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { PlatformImage } from "vornix/widgets/media/platform-image";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { KitCard } from "../elements/kit-card";
import { PlainCard } from "../elements/plain-card";

export interface Dish {
  name: string;
  price: string;
}

const pixel = "data:image/gif;base64,R0lGODlhAQABAIAAAAAAAP///yH5BAEAAAAALAAAAAABAAEAAAIBRAA7";
const ignore = () => {};
const styles = StyleSheet.create({
  row: { alignItems: "center", flexDirection: "row" },
  picture: { borderRadius: 12, height: 96, width: 96 },
  grow: { flex: 1 },
});

/** A dish of a list as the screens draw it, with the shared widgets. */
export const SharedRow = (dish: Dish) => (
  <HStack alignItems="center">
    <PlatformImage alt={dish.name} imageUri={pixel} style={styles.picture} />
    <View style={styles.grow}>
      <KitCard {...dish} />
    </View>
    <TrackComp dataLinkInfo={`menu listing | ${dish.name}`}>
      <Pressable onPress={ignore}>
        <BrandIcon height={24} iconName="close" width={24} />
      </Pressable>
    </TrackComp>
  </HStack>
);

/** The same out of plain elements with ready styles. */
export const PlainRow = (dish: Dish) => (
  <View style={styles.row}>
    <Image alt={dish.name} source={{ uri: pixel }} style={styles.picture} />
    <View style={styles.grow}>
      <PlainCard {...dish} />
    </View>
    <NativePressable onPress={ignore}>
      <Svg height={24} viewBox="0 0 24 24" width={24}>
        <Path d="M5 5L19 19M19 5L5 19" stroke="#000000" />
      </Svg>
    </NativePressable>
  </View>
);
