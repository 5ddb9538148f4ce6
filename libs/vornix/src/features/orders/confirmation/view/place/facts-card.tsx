/*
 * Lays out any number of facts in a card, each in a box of its own, and leaves out children that
 * are null or false.
 */
import { Children, type ReactNode } from "react";
import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { CardLayout } from "../card-layout";

/** Renders its children below one another with dividers, or in two columns in wide windows. */
export function FactsCard({ children }: { children: ReactNode }) {
  const isNarrow = useIsNarrow();
  // `toArray` drops null, undefined and booleans, so a condition that is false makes no empty box
  // and no extra divider.
  const facts = Children.toArray(children);
  // Two boxes of 45% leave room for the space between them, so a third one wraps.
  return (
    <CardLayout direction={isNarrow ? "column" : "row"} flexWrap="wrap" p={4} space={4}>
      {facts.map((fact, index) => (
        <Box key={String(index)} space={4} width={isNarrow ? "100%" : "45%"}>
          {isNarrow && index > 0 && <Divider bg="orderConfirmationDivider" />}
          {fact}
        </Box>
      ))}
    </CardLayout>
  );
}
