import { Children, type ReactNode } from "react";
import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { CardLayout } from "../card-layout";

/** Facts under one another with lines between them, or on wide windows side by side. */
export function FactsCard({ children }: { children: ReactNode }) {
  const isNarrow = useIsNarrow();
  const facts = Children.toArray(children);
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
