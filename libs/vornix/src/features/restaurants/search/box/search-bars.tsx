import { HStack } from "vornix/ui/elements/stack";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { LocationSearchBox, type LocationSearchBoxProps } from "./location-search-box";

const magnifier = <BrandIcon alt="" height={20} iconName="magnifying-glass" width={20} />;

export const ThreeTabsLocationSearchBar = (props: LocationSearchBoxProps) => (
  <HStack
    alignItems="center"
    bg="searchBarBackgroundForThreeTabs"
    pl={3}
    radiusValue={10}
    variant="borderRadiusValue"
  >
    {magnifier}
    <LocationSearchBox {...props} />
  </HStack>
);

export const LocationSearchBar = (props: LocationSearchBoxProps) => (
  <HStack
    alignItems="center"
    bg="searchBarBackground"
    pl={3}
    radiusValue={10}
    shadow={3}
    variant="borderRadiusValue"
  >
    {magnifier}
    <LocationSearchBox {...props} />
  </HStack>
);
