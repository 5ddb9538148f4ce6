import { lazyComponent } from "vornix/widgets/layout/lazy-component";
import {
  PreferredLocationWeb,
  type PreferredLocationWebProps,
} from "../../search/picker/preferred-location-web";
import { PickerOutline } from "./picker-outline";

const PreferredLocationMap = lazyComponent(
  async () => (await import("./preferred-location-map")).PreferredLocationMap,
  { Skeleton: PickerOutline },
);

/** Defaults for the props that only the list by state needs. */
const noList = {
  allStatesList: [],
  handleSelectedLocationStateChange: () => {},
  selectedLocationState: "all",
  sortedLocations: [],
};

type RestaurantPickerProps = Omit<PreferredLocationWebProps, "children" | keyof typeof noList> &
  Partial<Pick<PreferredLocationWebProps, keyof typeof noList>>;

/** The picker with both of its forms: a list by state, or the search on a map. */
export const RestaurantPicker = (props: RestaurantPickerProps) => (
  <PreferredLocationWeb {...noList} {...props}>
    <PreferredLocationMap {...props} />
  </PreferredLocationWeb>
);
