import type { ReactNode } from "react";
import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { HStack } from "vornix/ui/elements/stack";
import { BrandBackdrop } from "vornix/widgets/brand/brand-backdrop";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";

interface MenuHeadProps {
  /** Says that no restaurant is chosen; who has chosen one sees the order's settings instead. */
  banner?: ReactNode;
  settings?: ReactNode;
  tabs?: ReactNode;
  /** In wide windows, between the two. */
  pdfMenu?: ReactNode;
}

/** How the strip above the menu's pages is laid out. */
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
      {/* In windows as wide as a tablet, the order may need a line of its own. */}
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
