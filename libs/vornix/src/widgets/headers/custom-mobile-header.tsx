import type { ReactNode } from "react";
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { Center } from "vornix/ui/elements/center";
import { Pressable, type PressableProps } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { useInsets } from "vornix/ui/overlay/use-insets";
import type { KitProps } from "vornix/ui/style/style-types";

interface CustomMobileHeaderProps {
  /** Read out as the screen's header, so its text needs no such role of its own. */
  title?: ReactNode;
  /** The title holds a control, which has to be reached by itself: it isn't read out as a header. */
  hasTitleControl?: boolean;
  /** Without an icon there is no control on that side. */
  leftIcon?: ReactNode;
  onLeftIconPress?: () => void;
  rightIcon?: ReactNode;
  onRightIconPress?: () => void;
  /** Of the bar, in points. */
  headerHeight?: number;
  shadow?: KitProps["shadow"];
  /** Holds the title in the middle of the screen, and gives it all the room that the icons leave. */
  fromMenu?: boolean;
  /** The share of the right side; with 1 it is only as wide as its icon. */
  rightIconFlex?: number;
  textMargin?: KitProps["mr"];
  /** For a bar that doesn't stand at the top of the screen. */
  removeTopInsets?: boolean;
}

/** What a finger hits surely; most icons are smaller. */
const touchArea = { minH: "44px", minW: "44px" };
const side = { flex: 1, minW: "44px" } as const;

/** Without anything to do, it only keeps its place: some screens hold the title in the middle so. */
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

/** Icons that act by themselves come without a press: one button can't stand in another. */
const RightControl = ({ onPress, children }: Pick<PressableProps, "onPress" | "children">) => {
  const place = { ...touchArea, alignItems: "flex-end", justifyContent: "center" } as const;
  if (!onPress) return <Box {...place}>{children}</Box>;
  return (
    <Pressable {...place} accessibilityRole="button" onPress={onPress}>
      {children}
    </Pressable>
  );
};

/** The bar at the top of the phone's screens: a control, the title, another control. */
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
