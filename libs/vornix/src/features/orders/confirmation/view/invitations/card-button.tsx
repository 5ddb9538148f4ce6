import { Button } from "vornix/ui/elements/button";
import type { PressableProps } from "vornix/ui/elements/pressable";

interface CardButtonProps extends Omit<PressableProps, "onPress" | "variant" | "_text"> {
  buttonTitle: string;
  buttonAction?: () => void;
}

/** The button of the cards that invite the guest to the eClub, to a survey or to a new account. */
export const CardButton = ({ buttonTitle, buttonAction, ...props }: CardButtonProps) => (
  <Button
    bg="confirmationPrimary"
    minHeight="48px"
    mt={0}
    py={0}
    {...props}
    _text={{ fontSize: { base: 16, lg: 14 }, textTransform: "uppercase" }}
    onPress={() => buttonAction?.()}
    variant="confirmationGradientButton"
  >
    {buttonTitle}
  </Button>
);
