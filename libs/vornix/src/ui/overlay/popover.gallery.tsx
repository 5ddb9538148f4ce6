import { Box } from "../elements/box";
import { Button } from "../elements/button";
import { Text } from "../elements/text";
import { GalleryStage } from "./gallery-stage";
import type { Placement } from "./place-popover";
import { Popover, PopoverBody, PopoverContent } from "./popover";

interface ExampleProps {
  placement: Placement;
  at: object;
}

function Example({ placement, at }: ExampleProps) {
  return (
    <GalleryStage>
      <Box position="absolute" {...at}>
        <Popover
          hasArrow
          isOpen
          offset={4}
          placement={placement}
          trigger={(trigger) => <Button {...trigger}>{placement}</Button>}
        >
          <PopoverContent bg="gray.800" w="220px">
            <PopoverBody>
              <Text color="white" fontSize="xs">
                Calculations are based on the subtotal before discounts, taxes and other fees.
              </Text>
            </PopoverBody>
          </PopoverContent>
        </Popover>
      </Box>
    </GalleryStage>
  );
}

export const Below = () => <Example at={{ left: "24px", top: "24px" }} placement="bottom left" />;
export const Above = () => <Example at={{ left: "150px", top: "200px" }} placement="top" />;
export const AtTheEdge = () => <Example at={{ right: "8px", bottom: "8px" }} placement="bottom" />;
export const Beside = () => <Example at={{ left: "8px", top: "200px" }} placement="right" />;
