import { StyleSheet } from "react-native";
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { BrandImage } from "vornix/widgets/brand/brand-image";

const shade = {
  linearGradient: { colors: ["rgba(0,0,0,0)", "#000000"], start: [0, 0], end: [1, 0] },
} as const;

/** A banner with a button that opens the order's tracking. */
export const TrackYourOrderBanner = ({ onPress }: { onPress: () => void }) => (
  <Box height="130px" overflow="hidden">
    <BrandImage
      alt=""
      fileName="track-your-order-bg"
      resizeMode="cover"
      style={{ ...StyleSheet.absoluteFill, height: "100%", width: "100%" }}
    />
    <Box alignItems="flex-end" bg={shade} flex={1} justifyContent="center" px={4}>
      <Button bg="secondary.300" onPress={onPress} px={5}>
        TRACK YOUR ORDER
      </Button>
    </Box>
  </Box>
);
