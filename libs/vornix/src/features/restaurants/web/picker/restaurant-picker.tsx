import { loadLater } from "vornix/widgets/layout/load-later";
import {
  PreferredLocationWeb,
  type PreferredLocationWebProps,
} from "../../search/picker/preferred-location-web";
import { PickerOutline } from "./picker-outline";

const PreferredLocationMap = loadLater(
  async () => (await import("./preferred-location-map")).PreferredLocationMap,
  { Skeleton: PickerOutline },
);

type RestaurantPickerProps = Omit<PreferredLocationWebProps, "children" | "sortedLocations"> &
  Partial<Pick<PreferredLocationWebProps, "sortedLocations">>;

/** The picker with both of its forms: a list by state, or the search on a map. */
export const RestaurantPicker = (props: RestaurantPickerProps) => (
  <PreferredLocationWeb sortedLocations={[]} {...props}>
    <PreferredLocationMap {...props} />
  </PreferredLocationWeb>
);
