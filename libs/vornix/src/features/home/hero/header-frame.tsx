import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { useStore } from "vornix/core/use-store";
import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

interface HeaderFrameProps {
  left: ReactNode;
  right: ReactNode;
  /** Leaves out the dark background. */
  isClear?: boolean;
}

/** The shadow keeps the text readable over a pale picture. */
export const headerCaption = {
  color: "homeScreenHeaderIconColors",
  fontSize: 10,
  lineHeight: 3,
  textShadowColor: "rgba(0, 0, 0, 0.9)",
  textShadowOffset: { width: 0, height: 0 },
  textShadowRadius: 4,
} as const;

const logoSizes: Record<string, { height: number; width: number } | undefined> = {
  NQ: { height: 70, width: 116 },
  QN: { height: 51, width: 105 },
  MQ: { height: 52, width: 140 },
};
const usualLogo = { height: 40, width: 140 };

const shade = {
  linearGradient: {
    colors: ["linearGradientHeaderDark", "linearGradientHeaderLight"],
    start: [0, 0.3],
    end: [0, 1],
  },
} as const;

/** The home screen's header, which lies over its content. */
export const HeaderFrame = observer(function HeaderFrame(props: HeaderFrameProps) {
  const { concept } = useStore().common.appAttributes ?? {};
  const size = logoSizes[concept?.conceptCode ?? ""] ?? usualLogo;
  return (
    <HStack
      alignItems="center"
      bg={props.isClear ? undefined : shade}
      justifyContent="space-between"
      left={0}
      pb="56px"
      pointerEvents="box-none"
      position="absolute"
      pt={`${useInsets().top + 8}px`}
      px={2}
      right={0}
      top={0}
    >
      {props.left}
      <Box accessibilityLabel={concept?.conceptCodeDesc || "brand_image"} role="img">
        <BrandIcon iconName="homescreen-brand-logo" {...size} />
      </Box>
      {props.right}
    </HStack>
  );
});
