import { Children, type ReactNode } from "react";
import { useStore } from "vornix/core/use-store";
import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";

/** True in wide windows of the site's page to find a restaurant. */
export function useIsBoxed(): boolean {
  const isNarrow = useIsNarrow();
  // Some pages have no menu store.
  const settings = useStore().menuList?.orderSettingsModel;
  return Boolean(settings?.isFromLocationSearchPage) && !isNarrow;
}

/** Puts each card in a box of its own. */
export const BoxedCards = ({ children }: { children: ReactNode }) => (
  <HStack flexWrap="wrap" pl={5}>
    {Children.map(children, (card) => (
      <Box isFromLocationSearchPage variant="locationCard">
        {card}
      </Box>
    ))}
  </HStack>
);
