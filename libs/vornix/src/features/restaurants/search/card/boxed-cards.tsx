import { Children, type ReactNode } from "react";
import { useStore } from "vornix/core/use-store";
import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";

/** True in wide windows of the site's restaurant search, which show two cards per row. */
export function useIsBoxed(): boolean {
  const isNarrow = useIsNarrow();
  // Dialogs to choose a restaurant also open on pages without a menu store, such as reservations.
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
