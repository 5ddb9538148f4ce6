import { observer } from "mobx-react-lite";
import { useState } from "react";
import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Popover, PopoverContent } from "vornix/ui/overlay/popover";
import { SheetTitle } from "vornix/widgets/sheets/sheet-title";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { IconButton } from "vornix/widgets/small/icon-button";
import { useDetailModel } from "./place";
import type { QuickAddModalProps } from "./quick-add-modal";

const lineHeight = 24;

/** The sheet's header. A long title is truncated, and an info button shows it in full. */
export const QuickAddHeader = observer(function QuickAddHeader({
  type,
  onClose,
}: QuickAddModalProps & { onClose: () => void }) {
  const { name = "" } = useDetailModel(type).menuItem;
  const title = type === "quick-add" ? "Quick Add" : name;
  const [isLong, setIsLong] = useState(false);
  return (
    <>
      <HStack alignItems="center" justifyContent="center" minHeight="56px" px="48px" space={2}>
        <Box
          flexShrink={1}
          onLayout={({ nativeEvent }) => {
            if (nativeEvent.layout.height > lineHeight * 1.5) setIsLong(true);
          }}
        >
          <SheetTitle
            color="modalHeaderTextColor"
            variant="title"
            fontSize="lg"
            lineHeight={`${lineHeight}px`}
            noOfLines={isLong ? 1 : undefined}
            role="heading"
            textAlign="center"
          >
            {title}
          </SheetTitle>
        </Box>
        {isLong && <FullName name={title} />}
        <IconButton
          iconName="overlay-header-close"
          iconSize={22}
          label="close"
          onPress={onClose}
          position="absolute"
          right={1}
          top="6px"
        />
      </HStack>
      <Divider bg="themeSectionSeparator" />
    </>
  );
});

const FullName = ({ name }: { name: string }) => (
  <Popover
    hasArrow
    placement="bottom left"
    trigger={(trigger) => (
      <Pressable accessibilityLabel="info" hitSlop={12} {...trigger}>
        <BrandIcon height={20} iconName="info" width={20} />
      </Pressable>
    )}
  >
    <PopoverContent bg="menuListTooltipBg" maxWidth="260px" p={3}>
      <Text color="tooltipTextColor">{name}</Text>
    </PopoverContent>
  </Popover>
);
