/*
 * Shows the brand picture widgets on one stage, with a picture that exists, one that doesn't and a
 * background with content on top.
 */
import { Box } from "vornix/ui/elements/box";
import { Text } from "vornix/ui/elements/text";
import { Stage } from "../../../../../gallery/stage";
import { BrandBgImage } from "./brand-bg-image";
import { BrandImage } from "./brand-image";

/**
 * The missing picture leaves no gap despite its height, because `BrandImage` then renders null.
 */
export const Pictures = () => (
  <Stage>
    <Text>A picture with round corners where the brand has them, and one that is missing</Text>
    <BrandImage borderRadius={12} fileName="hero-image@2x" h={40} resizeMode="cover" w="100%" />
    <BrandImage fileName="no-such-picture" h={40} w="100%" />
    <BrandBgImage fileName="bg-texture" style={{ padding: 24 }}>
      <Box bg="role.card" p={4}>
        <Text>Content over the brand's texture</Text>
      </Box>
    </BrandBgImage>
  </Stage>
);
