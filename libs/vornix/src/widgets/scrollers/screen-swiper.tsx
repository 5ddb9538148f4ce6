import { Children, type ReactNode } from "react";
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import type { PressableProps } from "vornix/ui/elements/create-pressable";
import { useInsets } from "vornix/ui/overlay/use-insets";
import type { Color, KitProps } from "vornix/ui/style/style-types";
import { BrandIcon } from "../small/brand-icon";
import { PageSwiper, type PageSwiperProps } from "./page-swiper";

interface ScreenSwiperProps extends Omit<PageSwiperProps, "children"> {
  /** Returns the pages. */
  displayScreenSwiperImages: () => ReactNode;
  showBrandLogo?: boolean;
  /** Ignores the safe area at the top. */
  coversTop?: boolean;
  swiperContentMarginBottom?: KitProps["mb"];
  backgroundColor?: Color;
  /** Shows a button below the pages. */
  showButton?: boolean;
  buttonText?: string;
  buttonFunction?: () => void;
  buttonBackgroundColor?: Color;
  buttonTextColor?: Color;
  buttonProps?: PressableProps;
}

export function ScreenSwiper(props: ScreenSwiperProps) {
  const { displayScreenSwiperImages, showBrandLogo, coversTop, showButton, ...swiper } = props;
  const { buttonText = "SOME TEXT", buttonTextColor = "#FFFFFF" } = props;
  const { top, bottom } = useInsets();
  const pages = displayScreenSwiperImages();
  const hasPages = Children.count(pages) > 0;
  return (
    <Box
      bg={props.backgroundColor ?? "#FFFFFF"}
      flex={1}
      pb={`${bottom}px`}
      pt={coversTop ? 0 : `${top + 12}px`}
    >
      {showBrandLogo && (
        // Without pages, the logo is centred.
        <Box height="8%" my={hasPages ? 0 : "auto"} px={8} py={1}>
          <BrandIcon alt="" height="100%" iconName="brand-logo-onboarding" width="100%" />
        </Box>
      )}
      {hasPages && (
        <Box flex={1} mb={props.swiperContentMarginBottom ?? 41}>
          <PageSwiper {...swiper}>{pages}</PageSwiper>
        </Box>
      )}
      {showButton && (
        <Button
          bg={props.buttonBackgroundColor ?? "secondary.300"}
          mb={4}
          mx={4}
          radiusValue={8}
          size="lg"
          variant="borderRadiusValue"
          {...props.buttonProps}
          _text={{ color: buttonTextColor, fontSize: 18, fontWeight: 400 }}
          onPress={() => props.buttonFunction?.()}
        >
          {buttonText.toUpperCase()}
        </Button>
      )}
    </Box>
  );
}
