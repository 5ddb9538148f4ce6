import { Keyboard } from "react-native";
import { Pressable } from "vornix/ui/elements/pressable";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

interface SearchCurrentLocationIconProps {
  onPress: () => void;
}

/** The button over the map that searches around the guest. */
export const SearchCurrentLocationIcon = (props: SearchCurrentLocationIconProps) => (
  <Pressable
    accessibilityLabel="search current location"
    boxSize="48px"
    onPress={() => {
      Keyboard.dismiss();
      props.onPress();
    }}
    role="button"
    zIndex={20}
  >
    <BrandIcon alt="" height={48} iconName="map-location-arrow" width={48} />
  </Pressable>
);
