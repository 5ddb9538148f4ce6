import { Children, type ReactNode } from "react";
import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { useIsMobile } from "vornix/widgets/hooks/use-is-mobile";
import { CardLayout } from "../card-layout";

/** Facts under one another with lines between them, or on wide windows side by side. */
export function FactsCard({ children }: { children: ReactNode }) {
  const isMobile = useIsMobile();
  const facts = Children.toArray(children);
  return (
    <CardLayout direction={isMobile ? "column" : "row"} flexWrap="wrap" p={4} space={4}>
      {facts.map((fact, index) => (
        <Box key={String(index)} space={4} width={isMobile ? "100%" : "45%"}>
          {isMobile && index > 0 && <Divider bg="orderConfirmationDivider" />}
          {fact}
        </Box>
      ))}
    </CardLayout>
  );
}
