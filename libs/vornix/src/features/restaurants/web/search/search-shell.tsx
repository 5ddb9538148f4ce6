import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { isSwitchedOn } from "vornix/foundation/switches";
import { Box } from "vornix/ui/elements/box";
import { Center } from "vornix/ui/elements/center";
import { Spinner } from "vornix/ui/elements/spinner";
import { useHeaderHeight } from "vornix/widgets/hooks/use-header-height";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { fixedInWindow } from "vornix/widgets/layout/window-position";
import { PlatformImage } from "vornix/widgets/media/platform-image";
import { LoadingSpinner } from "vornix/widgets/small/loading-spinner";
import { PlaceInput } from "../../search/box/place-input";
import { mapOfCountry } from "../map/map-of-country";
import { lowSheet } from "./low-sheet";
import { PlaceFieldFrame, placeHint } from "./place-field-frame";
import { StatesShell } from "./states-shell";

interface SearchShellProps {
  attributes?: Partial<AppAttributes> | null;
  /** The prefetched restaurants, for brands that list them by state. */
  restaurants?: readonly ListedRestaurant[];
  /** The upper edge of a search that covers the page. */
  top?: string;
}

/** The shell of the restaurant search. */
export function SearchShell({ attributes, restaurants, top }: SearchShellProps) {
  const header = useHeaderHeight();
  const isByState = isSwitchedOn(attributes?.configs?.locationSearchByState);
  const isNarrow = useIsNarrow();
  if (isNarrow && restaurants)
    return <StatesShell attributes={attributes} restaurants={restaurants} />;
  if (!isNarrow || isByState) return <LoadingSpinner />;
  const place = top
    ? { ...fixedInWindow, top }
    : { flex: 1, maxHeight: `calc(100svh - ${header})` };
  return (
    <Box bg="role.card" overflow="hidden" {...place}>
      <Box p={3}>
        <PlaceFieldFrame>
          <PlaceInput isDisabled={top !== undefined} placeholder={placeHint()} />
        </PlaceFieldFrame>
      </Box>
      <PlatformImage
        alt="map"
        imageUri={mapOfCountry(attributes)}
        resizeMode="cover"
        style={{ height: "50svh", width: "100%" } as object}
      />
      <Center
        bg="role.card"
        bottom={0}
        height={`${lowSheet}%`}
        position="absolute"
        roundedTop={20}
        shadow={5}
        width="100%"
      >
        <Spinner accessibilityLabel="Loading" color="#808080" />
      </Center>
    </Box>
  );
}
