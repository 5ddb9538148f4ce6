import { Button } from "vornix/ui/elements/button";
import type { PressableProps } from "vornix/ui/elements/pressable";
import { Spinner } from "vornix/ui/elements/spinner";

interface WineButtonProps extends Omit<PressableProps, "children"> {
  title: string;
  /** Shows an outline instead of a filled background. */
  isOutlined?: boolean;
  /** Shows a spinner. The caller has to ignore further presses. */
  isBusy?: boolean;
}

/** A button of the wine screens. */
export function WineButton({ title, isOutlined, isBusy, ...button }: WineButtonProps) {
  const color = isOutlined ? "primary.100" : "white";
  return (
    <Button
      _text={{ color, fontSize: 16, fontWeight: 500 }}
      accessibilityLabel={title}
      aria-busy={isBusy}
      bg={isOutlined ? undefined : "primary.100"}
      borderColor="primary.100"
      height="56px"
      variant={isOutlined ? "outline" : undefined}
      {...button}
    >
      {isBusy ? <Spinner color={color} /> : title}
    </Button>
  );
}
