import { use } from "react";
import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import {
  Accordion,
  AccordionDetails,
  AccordionItem,
  AccordionSummary,
  useAccordionItem,
} from "vornix/ui/overlay/accordion";
import { ArrowIcon } from "vornix/widgets/small/arrow-icon";
import type { PropertyProps } from "../choice-props";
import { SiteComponents } from "../site-components";
import { ChipRows } from "./chip-rows";

/** An optional group within an option, collapsed until the guest opens it. */
export const ListItemCollapsedByRequired = (property: PropertyProps) => (
  <Accordion borderColor="themeSectionSeparator" borderTopWidth={1} width="100%">
    <AccordionItem>
      <AccordionSummary px={4}>
        <HStack alignItems="center" flex={1} space={2}>
          <Text fontSize={14} fontWeight={500}>
            {property.name}
          </Text>
          {property.selectedCount !== "" && (
            <Text color="themeGrey" fontSize={12}>
              {property.selectedCount}
            </Text>
          )}
        </HStack>
        <Arrow />
      </AccordionSummary>
      <AccordionDetails p={0}>
        <Chips {...property} />
      </AccordionDetails>
    </AccordionItem>
  </Accordion>
);

function Chips(property: PropertyProps) {
  const site = use(SiteComponents);
  if (!site) return <ChipRows {...property} />;
  return (
    <Box bg="white">
      <site.Strip gaps={{ my: 2 }} {...property} />
    </Box>
  );
}

const Arrow = () => (
  <ArrowIcon
    direction={useAccordionItem().isExpanded ? "up" : "down"}
    height={12}
    stroke="#696969"
    width={6}
  />
);
