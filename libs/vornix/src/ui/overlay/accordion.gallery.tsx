import { Text } from "../elements/text";
import {
  Accordion,
  AccordionDetails,
  AccordionItem,
  AccordionSummary,
  useAccordionItem,
} from "./accordion";
import { Alert } from "./alert";
import { GalleryStage } from "./gallery-stage";
import { Glyph } from "./glyph";

function Arrow() {
  const { isExpanded } = useAccordionItem();
  return <Glyph boxSize="20px" color="gray.600" name={isExpanded ? "up" : "down"} />;
}

function Question({ title, isOpen }: { title: string; isOpen?: boolean }) {
  return (
    <AccordionItem isDefaultExpanded={isOpen}>
      <AccordionSummary>
        <Text fontWeight="medium">{title}</Text>
        <Arrow />
      </AccordionSummary>
      <AccordionDetails>
        <Text>Our kitchen opens at 11 AM. Orders for later can be placed at any time.</Text>
      </AccordionDetails>
    </AccordionItem>
  );
}

export function Questions() {
  return (
    <GalleryStage>
      <Accordion width="100%">
        <Question isOpen title="When can I order?" />
        <Question title="Can I change my order?" />
      </Accordion>
      <Alert>
        <Text>Oops! You forgot to add a side.</Text>
      </Alert>
    </GalleryStage>
  );
}
