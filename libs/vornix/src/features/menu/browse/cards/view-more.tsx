import { type ReactNode, useState } from "react";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import type { KitProps } from "vornix/ui/style/style-types";

interface ViewMoreProps {
  /** The greatest height of the collapsed content, in points. */
  maxHeight: number;
  addViewMoreToggle?: boolean;
  description?: string;
  mt?: KitProps["mt"];
  children: ReactNode;
}

/** Cuts its content off at `maxHeight` until the guest expands it. */
export function ViewMore(props: ViewMoreProps) {
  const { maxHeight, addViewMoreToggle, description, mt, children } = props;
  const [isExpanded, setIsExpanded] = useState(false);
  return (
    <Box mt={mt}>
      <Box maxHeight={isExpanded ? undefined : `${maxHeight}px`} overflow="hidden">
        {children}
      </Box>
      {addViewMoreToggle && description ? (
        <Pressable
          alignSelf="flex-start"
          aria-expanded={isExpanded}
          hitSlop={12}
          onPress={() => setIsExpanded(!isExpanded)}
          pt={1}
        >
          <Text
            color={isExpanded ? "menuDetailsItemDescriptionColor" : "secondary.300"}
            fontSize="sm"
            fontWeight={400}
          >
            {isExpanded ? "Read less" : "Read more"}
          </Text>
        </Pressable>
      ) : null}
    </Box>
  );
}
