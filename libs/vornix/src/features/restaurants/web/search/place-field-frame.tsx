import type { ReactNode } from "react";
import { t } from "vornix/foundation/texts";
import { HStack } from "vornix/ui/elements/stack";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

export const placeHint = () =>
  t("placeholder.locationsearch.searchinput", "Search by city, state or zip code");

export const PlaceFieldFrame = ({ children }: { children: ReactNode }) => (
  <HStack
    alignItems="center"
    bg="role.card"
    borderColor="themeSectionSeparator"
    borderRadius={7}
    borderWidth={1}
    pl={3}
  >
    <BrandIcon alt="" height={20} iconName="search-icon-grey" width={20} />
    {children}
  </HStack>
);
