import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import type { LocationListingItemProps } from "./card-props";
import { LocationListItemButton } from "./location-list-item-button";

export function SelectButton({ name, onSelect }: LocationListingItemProps) {
  const label = t("reservation_cta_location.select", "SELECT");
  return (
    <Box mt={3} width="49%">
      <LocationListItemButton
        buttonLabel={label}
        buttonProps={{
          accessibilityLabel: `${label} ${name}`,
          bg: "locationListBtn",
        }}
        onPressAction={onSelect}
      />
    </Box>
  );
}
