import { useEffect, useState } from "react";
import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Stage } from "../../../../../gallery/stage";
import { BrandIcon } from "../small/brand-icon";
import { CustomTooltipWrapper } from "./custom-tooltip-wrapper";
import { ToolTip } from "./tool-tip";
import { TooltipPopover } from "./tooltip-popover";

/** Opens the tooltip of its child. */
function Pressed({ children }: { children: React.ReactNode }) {
  const [box, setBox] = useState<HTMLElement | null>(null);
  useEffect(() => {
    setTimeout(() => box?.querySelector<HTMLElement>("[aria-expanded]")?.click(), 100);
  }, [box]);
  return <Box ref={setBox as never}>{children}</Box>;
}

export const Price = () => (
  <Stage isScreen>
    <HStack justifyContent="flex-end" p={4}>
      <Pressed>
        <CustomTooltipWrapper
          label="Preise können je nach Restaurant abweichen. Steuern sind nicht enthalten."
          needOffset={2}
          width="200px"
        >
          <Text underline>$21.99*</Text>
        </CustomTooltipWrapper>
      </Pressed>
    </HStack>
  </Stage>
);

export const SecurityCode = () => (
  <Stage isScreen>
    <HStack p={40}>
      <Pressed>
        <ToolTip
          content={
            <Text color="tooltipTextColor" fontSize="xs">
              The CVV number is a 3 digit security code usually located on the back of your card
            </Text>
          }
          toolTipBackground="toolTipBackground"
        >
          <BrandIcon height={20} iconName="add-card-cvv-right-icon" width={20} />
        </ToolTip>
      </Pressed>
    </HStack>
  </Stage>
);

export const Hint = () => (
  <Stage isScreen>
    <Text m={4}>Recommendations</Text>
    <TooltipPopover
      alignArrowTip="flex-start"
      arrowColor="guestFavouritePopOverBGColor"
      backdropColor="guestPopoverBackdropColor"
      paddingFromTop={12}
      popoverBody={
        <Box bg="guestFavouritePopOverBGColor" p={4} rounded={8} w="260px">
          <Text>What guests like best stands here.</Text>
        </Box>
      }
    />
  </Stage>
);
