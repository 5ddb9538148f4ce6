import { Children, type ReactNode, useRef, useState } from "react";
import { ScrollView, View } from "react-native";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import type { Color } from "vornix/ui/style/style-types";
import { ArrowIcon } from "../small/arrow-icon";

export interface PageSwiperProps {
  children: ReactNode;
  /** Shows buttons that turn the pages. */
  showsButtons?: boolean;
  nextButton?: ReactNode;
  prevButton?: ReactNode;
  activeDotColor?: Color;
  inactiveDotColor?: Color;
}

/** Pages that guests swipe through, with a dot for each. */
export function PageSwiper(props: PageSwiperProps) {
  const { showsButtons = false, activeDotColor, inactiveDotColor } = props;
  const pages = Children.toArray(props.children);
  const scroller = useRef<ScrollView>(null);
  const [size, setSize] = useState({ width: 0, height: 0 });
  const [current, setCurrent] = useState(0);

  const turnTo = (page: number) =>
    scroller.current?.scrollTo({ animated: true, x: page * size.width });
  return (
    <View
      onLayout={({ nativeEvent: { layout } }) =>
        setSize({ width: layout.width, height: layout.height })
      }
      style={{ flex: 1 }}
    >
      <ScrollView
        horizontal
        onScroll={({ nativeEvent }) =>
          setCurrent(Math.round(nativeEvent.contentOffset.x / Math.max(size.width, 1)))
        }
        pagingEnabled
        ref={scroller}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
      >
        {pages.map((page, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the pages stay in their order
          <View key={index} style={size}>
            {page}
          </View>
        ))}
      </ScrollView>
      <HStack
        bottom="12px"
        justifyContent="center"
        left={0}
        pointerEvents="none"
        position="absolute"
        right={0}
        space={2}
      >
        {pages.map((_, index) => (
          <Box
            // biome-ignore lint/suspicious/noArrayIndexKey: the pages stay in their order
            key={index}
            bg={index === current ? activeDotColor : inactiveDotColor}
            boxSize="8px"
            rounded="full"
          />
        ))}
      </HStack>
      {showsButtons && current > 0 && (
        <TurnButton name="Previous" onPress={() => turnTo(current - 1)} side="left">
          {props.prevButton ?? <ArrowIcon direction="left" />}
        </TurnButton>
      )}
      {showsButtons && current < pages.length - 1 && (
        <TurnButton name="Next" onPress={() => turnTo(current + 1)} side="right">
          {props.nextButton ?? <ArrowIcon direction="right" />}
        </TurnButton>
      )}
    </View>
  );
}

interface TurnButtonProps {
  name: string;
  side: "left" | "right";
  onPress: () => void;
  children: ReactNode;
}

const TurnButton = ({ name, side, onPress, children }: TurnButtonProps) => (
  <Pressable
    accessibilityLabel={name}
    bottom={0}
    justifyContent="center"
    onPress={onPress}
    position="absolute"
    px={4}
    top={0}
    {...{ [side]: 0 }}
  >
    {children}
  </Pressable>
);
