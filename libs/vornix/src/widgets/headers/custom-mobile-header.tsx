import type { ReactNode } from "react";
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { Center } from "vornix/ui/elements/center";
import { Pressable, type PressableProps } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { useInsets } from "vornix/ui/overlay/use-insets";
import type { KitProps } from "vornix/ui/style/style-types";

interface CustomMobileHeaderProps {
  title?: ReactNode;
  /** Set this if the title contains a control, so that screen readers can reach the control. */
  hasTitleControl?: boolean;
  leftIcon?: ReactNode;
  onLeftIconPress?: () => void;
  rightIcon?: ReactNode;
  onRightIconPress?: () => void;
  /** The bar's height in points. */
  headerHeight?: number;
  shadow?: KitProps["shadow"];
  /** Centres the title on the screen. */
  fromMenu?: boolean;
  /** The `flex` of the right side. With 1, that side is only as wide as its content. */
  rightIconFlex?: number;
  textMargin?: KitProps["mr"];
  /** Set this if the page itself leaves room for the status bar. */
  removeTopInsets?: boolean;
}

/** The smallest size that a finger hits reliably. */
const touchArea = { minH: "44px", minW: "44px" };
const side = { flex: 1, minW: "44px" } as const;

const LeftControl = ({ onPress, children }: Pick<PressableProps, "onPress" | "children">) =>
  onPress ? (
    <Button
      {...touchArea}
      _pressed={{ bg: "themeSectionSeparator" }}
      ml={-1}
      onPress={onPress}
      p={1}
      variant="unstyled"
    >
      {children}
    </Button>
  ) : (
    <Box {...touchArea} alignItems="center" justifyContent="center">
      {children}
    </Box>
  );

/** Renders no button without `onPress`, because the icon may be a button itself. */
const RightControl = ({ onPress, children }: Pick<PressableProps, "onPress" | "children">) => {
  const place = { ...touchArea, alignItems: "flex-end", justifyContent: "center" } as const;
  if (!onPress) return <Box {...place}>{children}</Box>;
  return (
    <Pressable {...place} accessibilityRole="button" onPress={onPress}>
      {children}
    </Pressable>
  );
};

export function CustomMobileHeader(props: CustomMobileHeaderProps) {
  const { title, leftIcon, rightIcon, headerHeight = 50, fromMenu, rightIconFlex } = props;
  const { top } = useInsets();
  return (
    <Box _android={{ pt: 3 }} bg="customMobileHeaderBG" shadow={props.shadow}>
      {props.removeTopInsets ? null : <Box height={`${top}px`} />}
      <HStack
        alignItems="center"
        height={`${headerHeight}px`}
        justifyContent="space-between"
        px={4}
      >
        <Box alignItems="flex-start" {...(fromMenu && side)}>
          {leftIcon ? <LeftControl onPress={props.onLeftIconPress}>{leftIcon}</LeftControl> : null}
        </Box>
        <Center
          {...(!props.hasTitleControl && { accessibilityRole: "header", accessible: true })}
          flex={fromMenu ? undefined : 3}
          flexShrink={1}
          mr={props.textMargin}
          pb={fromMenu ? 0 : 1}
          px={fromMenu ? 0 : 2}
        >
          {title}
        </Center>
        <Box
          alignItems="flex-end"
          flex={rightIconFlex === 1 ? undefined : rightIconFlex || 1}
          {...(fromMenu && side)}
        >
          {rightIcon ? (
            <RightControl onPress={props.onRightIconPress}>{rightIcon}</RightControl>
          ) : null}
        </Box>
      </HStack>
    </Box>
  );
}
