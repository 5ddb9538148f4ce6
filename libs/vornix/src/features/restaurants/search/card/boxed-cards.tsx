import { Children, type ReactNode } from "react";
import { useStore } from "vornix/core/use-store";
import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";

/** On the site's page for finding a restaurant, wide windows have room for two cards side by side. */
export function useIsBoxed(): boolean {
  const isNarrow = useIsNarrow();
  // Pickers also open on pages without the menu's store, as for a reservation.
  const settings = useStore().menuList?.orderSettingsModel;
  return Boolean(settings?.isFromLocationSearchPage) && !isNarrow;
}

/** Puts each card in a box of its own, two in a row. */
export const BoxedCards = ({ children }: { children: ReactNode }) => (
  <HStack flexWrap="wrap" pl={5}>
    {Children.map(children, (card) => (
      <Box isFromLocationSearchPage variant="locationCard">
        {card}
      </Box>
    ))}
  </HStack>
);
