/*
 * Draws the CONFIRM button shared by the date sheet and the time sheet. It holds no state: the
 * sheet applies its own choice in onPress and decides about isDisabled.
 */
import { t } from "vornix/foundation/texts";
import { Button } from "vornix/ui/elements/button";

interface ConfirmButtonProps {
  isDisabled?: boolean;
  onPress: () => void;
}

/** The button that applies the choice made in a sheet. */
export const ConfirmButton = ({ isDisabled, onPress }: ConfirmButtonProps) => (
  <Button
    _text={{ color: "white", fontSize: 16, fontWeight: 500 }}
    bg="secondary.300"
    isDisabled={isDisabled}
    mx={4}
    onPress={onPress}
    radiusValue={8}
    variant="borderRadiusValue"
  >
    {t("reservation_cta_confirm", "CONFIRM")}
  </Button>
);
