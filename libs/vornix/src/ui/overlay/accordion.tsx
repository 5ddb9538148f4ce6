import { createContext, type ReactNode, use, useId, useState } from "react";
import { Collapse } from "../elements/collapse";
import { type BoxProps, createBox } from "../elements/create-box";
import { createPressable, type PressableProps } from "../elements/create-pressable";
import { State } from "../style/states";

/** A frame around `AccordionItem`s. */
export const Accordion = createBox("Accordion", {
  baseStyle: { borderColor: "gray.300", borderWidth: 1, overflow: "hidden", rounded: "md" },
});

interface ItemValue {
  isExpanded: boolean;
  toggle: () => void;
  summaryId: string;
}

const ItemContext = createContext<ItemValue | null>(null);

/** Returns the state of the surrounding section. */
export function useAccordionItem(): ItemValue {
  const item = use(ItemContext);
  if (!item) throw new Error("This belongs inside an AccordionItem.");
  return item;
}

export interface AccordionItemProps {
  children: ReactNode;
  /** Set it together with `onToggle` to control the section. */
  isExpanded?: boolean;
  isDefaultExpanded?: boolean;
  /** Called when the guest presses the section's header. */
  onToggle?: (isExpanded: boolean) => void;
}

export function AccordionItem(props: AccordionItemProps) {
  const { children, isDefaultExpanded = false, onToggle } = props;
  const summaryId = useId();
  const [isOpenByItself, setOpenByItself] = useState(isDefaultExpanded);
  const isExpanded = props.isExpanded ?? isOpenByItself;

  function toggle() {
    setOpenByItself(!isExpanded);
    onToggle?.(!isExpanded);
  }
  return <ItemContext value={{ isExpanded, toggle, summaryId }}>{children}</ItemContext>;
}

const Summary = createPressable("AccordionSummary", {
  baseStyle: {
    alignItems: "center",
    direction: "row",
    justifyContent: "space-between",
    minH: "48px",
    px: 4,
    py: 3,
    _disabled: { opacity: 0.5 },
    _hover: { bg: "gray.50" },
    _text: { fontWeight: "medium" },
  },
});

/** The section's header, which opens and closes it. */
export function AccordionSummary(props: PressableProps) {
  const { isExpanded, toggle, summaryId } = useAccordionItem();
  return (
    <Summary
      aria-expanded={isExpanded}
      nativeID={summaryId}
      role="button"
      states={isExpanded ? State.expanded : 0}
      {...props}
      onPress={toggle}
    />
  );
}

const Details = createBox("AccordionDetails", { baseStyle: { px: 4, pt: 1, pb: 4 } });

/** The section's content, shown while it is open. */
export function AccordionDetails(props: BoxProps) {
  const { isExpanded, summaryId } = useAccordionItem();
  return (
    <Collapse isOpen={isExpanded}>
      <Details aria-labelledby={summaryId} {...props} />
    </Collapse>
  );
}
