import { observer } from "mobx-react-lite";
import { useMemo } from "react";
import { useStore } from "vornix/core/use-store";
import { useIsFocusedHook } from "vornix/widgets/hooks/use-is-focused-hook";
import { RestaurantLocationActionSheet } from "vornix/widgets/sheets/restaurant-location-action-sheet";
import { openLocations } from "../open-locations";

interface RestaurantSheetProps {
  isOpen: boolean;
  onClose: () => void;
}

export const RestaurantSheet = observer(function RestaurantSheet(props: RestaurantSheetProps) {
  const { isOpen, onClose } = props;
  const root = useStore();
  const isInFront = useIsFocusedHook();
  const navigation = useMemo(
    () => ({
      navigate(name: string, params?: Record<string, unknown>) {
        if (name === "RestaurantDetails") {
          root.platformUtil.navigateToRoute("/RestaurantDetails", params);
        } else openLocations(root);
      },
    }),
    [root],
  );
  return (
    <RestaurantLocationActionSheet
      isOpen={isOpen && isInFront}
      navigation={navigation}
      onClose={onClose}
    />
  );
});
