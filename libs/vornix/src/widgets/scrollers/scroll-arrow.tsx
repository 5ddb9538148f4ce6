import type { ReactNode } from "react";
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import type { Color, KitProps } from "vornix/ui/style/style-types";
import { TrackComp } from "../tracking/track-comp";

interface ScrollArrowProps {
  side: "left" | "right";
  isShown: boolean;
  onPress: () => void;
  background: Color;
  height?: KitProps["height"];
  /** The button's name in the app's analytics. Without a name, presses aren't reported. */
  dataLinkInfo?: string;
  offsetTop?: number;
  /** Rendered behind the button. */
  fade?: ReactNode;
  children: ReactNode;
}

/** A button that scrolls a row, shown over one of the row's ends. */
export function ScrollArrow(props: ScrollArrowProps) {
  const { side, isShown, onPress, background, dataLinkInfo, offsetTop = 0 } = props;
  if (!isShown) return null;
  const button = (
    <Button
      accessibilityLabel={`Scroll ${side}`}
      bg={background}
      height={props.height}
      minW="32px"
      onPress={onPress}
      opacity={0.9}
      px={2}
      py={props.height ? 0 : undefined}
      rounded={0}
      variant="ghost"
    >
      {props.children}
    </Button>
  );
  return (
    <Box
      bottom={`${offsetTop}px`}
      justifyContent="center"
      pointerEvents="box-none"
      position="absolute"
      top={`${-offsetTop}px`}
      zIndex={1}
      {...{ [side]: 0 }}
    >
      {props.fade}
      {dataLinkInfo ? (
        <TrackComp className="trackContent" dataLinkInfo={dataLinkInfo}>
          {button}
        </TrackComp>
      ) : (
        button
      )}
    </Box>
  );
}
