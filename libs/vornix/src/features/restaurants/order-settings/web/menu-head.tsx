import type { ReactNode } from "react";
import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { HStack } from "vornix/ui/elements/stack";
import { BrandBackdrop } from "vornix/widgets/brand/brand-backdrop";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";

interface MenuHeadProps {
  /** Replaces the settings. */
  banner?: ReactNode;
  settings?: ReactNode;
  tabs?: ReactNode;
  /** Shown in wide windows only. */
  pdfMenu?: ReactNode;
}

/** The layout of the strip above the menu's pages. */
export function MenuHead({ banner, settings, tabs, pdfMenu }: MenuHeadProps) {
  if (useIsNarrow()) {
    return (
      <Box bg="orderSettingsMobileBgColor" borderColor="orderSettingsBorder" borderTopWidth={1}>
        {banner || settings}
        <Divider bg="orderSettingsBorder" />
        {tabs}
      </Box>
    );
  }
  return (
    <Box bg="desktopTopTabsBG" overflow="hidden">
      <BrandBackdrop fileName="order-settings-bg-texture-two" resizeMode="repeat" />
      {banner}
      {/* In windows of a tablet's width, the settings may wrap to a second line. */}
      <HStack
        alignContent="center"
        alignItems="center"
        columnGap={4}
        flexWrap="wrap"
        minHeight="64px"
        px={4}
      >
        {tabs}
        <HStack alignItems="center" flexGrow={1} justifyContent="flex-end" space={4}>
          {pdfMenu}
          {!banner && settings}
        </HStack>
      </HStack>
    </Box>
  );
}
