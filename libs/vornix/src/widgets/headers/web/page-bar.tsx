import type { ReactNode } from "react";
import { HStack } from "vornix/ui/elements/stack";
import type { KitProps } from "vornix/ui/style/style-types";
import { BrandBackdrop } from "../../brand/brand-backdrop";
import { headerHeightByBreakpoint } from "../../hooks/use-header-height";

interface PageBarProps extends Omit<KitProps, "left" | "right"> {
  left?: ReactNode;
  /** Shown in the middle. */
  children?: ReactNode;
  right?: ReactNode;
  /** The name of a brand picture that repeats as the bar's background. */
  ground?: string;
}

const end = { alignItems: "center", flex: 1, space: { base: 1, md: 4 } } as const;

export const PageBar = ({ left, children, right, ground, ...bar }: PageBarProps) => (
  <HStack
    alignItems="center"
    bg={{ base: "headerBackgroundTop", md: "headerBackground" }}
    borderColor="themeSectionSeparator"
    height={headerHeightByBreakpoint}
    px={{ base: 2, md: 6 }}
    width="100%"
    {...bar}
    // Keeps the background picture within the bar.
    style={{ position: "relative" }}
  >
    {ground && <BrandBackdrop fileName={ground} resizeMode="repeat" />}
    <HStack {...end}>{left}</HStack>
    {children}
    <HStack {...end} justifyContent="flex-end">
      {right}
    </HStack>
  </HStack>
);
