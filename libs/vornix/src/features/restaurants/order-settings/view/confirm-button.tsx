import { Button } from "vornix/ui/elements/button";
import type { PressableProps } from "vornix/ui/elements/pressable";
import { Spinner } from "vornix/ui/elements/spinner";

interface ConfirmButtonProps extends Omit<PressableProps, "children"> {
  label?: string;
  isBusy?: boolean;
}

export const ConfirmButton = ({ label = "Confirm", isBusy, ...button }: ConfirmButtonProps) => (
  <Button
    _text={{ color: "white", textTransform: "uppercase" }}
    accessibilityLabel={label}
    bg="secondary.300"
    minHeight="48px"
    variant="confirmBtnBorderRadius"
    {...button}
  >
    {isBusy ? <Spinner color="white" size="sm" /> : label}
  </Button>
);
