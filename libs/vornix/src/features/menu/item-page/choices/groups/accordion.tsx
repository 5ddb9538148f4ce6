import { type ReactNode, useState } from "react";
import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import {
  AccordionDetails,
  AccordionItem,
  AccordionSummary,
  Accordion as KitAccordion,
} from "vornix/ui/overlay/accordion";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { ArrowIcon } from "vornix/widgets/small/arrow-icon";
import { missingWithin } from "../../../item/missing-choice";
import type { PropertyProps } from "../choice-props";
import { useScrollIntoSight } from "../use-scroll-into-sight";

/** The collapsible frame of a group. It expands when an error about a missing choice appears. */
export function Accordion({ children, ...property }: PropertyProps & { children: ReactNode }) {
  const { isDefaultExpanded } = property;
  const isNarrow = useIsNarrow();
  const isMissing = missingWithin(property) !== undefined;
  const [isExpanded, setIsExpanded] = useState(isDefaultExpanded);
  const [wasMissing, setWasMissing] = useState(isMissing);
  if (wasMissing !== isMissing) {
    setWasMissing(isMissing);
    if (isMissing) setIsExpanded(true);
  }
  const [frame, scrollIntoSight] = useScrollIntoSight();
  function toggle(isOpen: boolean) {
    setIsExpanded(isOpen);
    if (isOpen) scrollIntoSight();
  }
  const bg = isDefaultExpanded
    ? "configOptionsAccordionBackground"
    : "nonExpandedAccordionBackground";
  return (
    <KitAccordion
      mb={isNarrow && !isExpanded ? 5 : 0}
      ref={frame}
      variant="menuItemAccordion"
      width="100%"
    >
      <AccordionItem isExpanded={isExpanded} onToggle={toggle}>
        <AccordionSummary _expanded={{ bg }} _hover={{ bg }} bg={bg} px={4} py={3}>
          <Heading {...property} />
          <HStack alignItems="center" ml={3}>
            <ArrowIcon
              direction={isExpanded ? "up" : "down"}
              height={isNarrow ? 11 : 16}
              stroke={isDefaultExpanded ? "#ffffff" : "menuDetailAccordionDownArrowColor"}
              width={isNarrow ? 5 : 7}
            />
          </HStack>
        </AccordionSummary>
        <AccordionDetails
          bg={
            isDefaultExpanded
              ? "menuDetailsAccordionDetailsBackground"
              : "menuDetailsAccordionDetailsBackgroundNotDefaultExpanded"
          }
          isDefaultExpanded={isDefaultExpanded}
          p={0}
          variant="menuItemDetails"
        >
          {children}
        </AccordionDetails>
      </AccordionItem>
    </KitAccordion>
  );
}

/** The group's name and description, and the options selected so far. */
function Heading(property: PropertyProps) {
  const { name, description, selectedDescription, stepNumber, required } = property;
  const { isDefaultExpanded } = property;
  const hasNumber = isDefaultExpanded && stepNumber !== 0;
  return (
    <Box flex={1}>
      <HStack flexWrap="wrap" space={1.5}>
        <Text isMandatory={isDefaultExpanded} variant="menuItemDetailsPropertyAccordionHeading">
          {`${hasNumber ? `${stepNumber}. ` : ""}${name ?? ""}`}
        </Text>
        {required && property.showRequiredLabel && (
          <Text isMandatory={isDefaultExpanded} variant="menuItemDetailsIsRequiredMark">
            (Required)
          </Text>
        )}
      </HStack>
      {Boolean(description) && (
        <Text color={isDefaultExpanded ? "white" : "accordionDescription"}>{description}</Text>
      )}
      {Boolean(selectedDescription) && (
        <Text
          isDefaultExpanded={isDefaultExpanded}
          isMandatory={required}
          variant="menuDetailPropertyAccordionDescription"
        >
          {selectedDescription}
        </Text>
      )}
    </Box>
  );
}
