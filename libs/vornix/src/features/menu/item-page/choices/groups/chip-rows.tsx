import { StyleSheet } from "react-native";
import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { BrandImage } from "vornix/widgets/brand/brand-image";
import type { PropertyProps } from "../choice-props";

/** Options as chips that wrap into rows, on a textured background. */
export const ChipRows = ({ options, renderItem }: PropertyProps) => (
  <Box borderColor="themeSectionSeparator" borderTopWidth={1} width="100%">
    <BrandImage alt="" fileName="gratuity-texture" resizeMode="repeat" style={styles.ground} />
    <HStack flexWrap="wrap" px={2} py={2}>
      {options.map((option) => (
        <Box key={option.id}>{renderItem(option)}</Box>
      ))}
    </HStack>
  </Box>
);

const styles = StyleSheet.create({
  ground: { ...StyleSheet.absoluteFill, height: "100%", width: "100%" },
});
