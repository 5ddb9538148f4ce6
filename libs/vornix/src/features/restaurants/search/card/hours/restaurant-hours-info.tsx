import { useRef } from "react";
import { useStore } from "vornix/core/use-store";
import { Text } from "vornix/ui/elements/text";
import {
  Accordion,
  AccordionDetails,
  AccordionItem,
  AccordionSummary,
  useAccordionItem,
} from "vornix/ui/overlay/accordion";
import { ArrowIcon } from "vornix/widgets/small/arrow-icon";
import { useCardRadius } from "../location-list-item-button";
import { HoursAndMore, type HoursAndMoreProps } from "./hours-and-more";

function Arrow() {
  const { isExpanded } = useAccordionItem();
  return (
    <ArrowIcon
      direction={isExpanded ? "up" : "down"}
      height={12}
      stroke="hoursInfoAccordionIcon"
      width={6}
    />
  );
}

interface RestaurantHoursInfoProps extends HoursAndMoreProps {
  /** Called when the guest opens the hours, with their distance from the card's top. */
  onOpen?: (top: number) => void;
}

/** The hours of a restaurant, in an accordion on its card. */
export function RestaurantHoursInfo({ onOpen, ...hours }: RestaurantHoursInfoProps) {
  const top = useRef(0);
  const { analyticsModel } = useStore().user;
  function toggle(isOpen: boolean) {
    analyticsModel.dispatchTrackableEventForApp("hours and more | location search");
    if (isOpen) onOpen?.(top.current);
  }
  return (
    <Accordion
      bg="role.card"
      borderColor="role.line"
      borderRadius={useCardRadius()}
      borderWidth={1}
      mt={4}
      onLayout={({ nativeEvent }) => {
        top.current = nativeEvent.layout.y;
      }}
    >
      <AccordionItem onToggle={toggle}>
        <AccordionSummary bg="transparent" minHeight="44px" px={2} py={1}>
          <Text color="hoursInfoAccordionTitle" fontSize={14} fontWeight={500}>
            Hours & More
          </Text>
          <Arrow />
        </AccordionSummary>
        <AccordionDetails px={2}>
          <HoursAndMore {...hours} />
        </AccordionDetails>
      </AccordionItem>
    </Accordion>
  );
}
