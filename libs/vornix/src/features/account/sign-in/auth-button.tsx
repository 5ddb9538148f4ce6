import { Button } from "vornix/ui/elements/button";
import { Spinner } from "vornix/ui/elements/spinner";

interface AuthButtonProps {
  label: string;
  isBusy?: boolean;
  isDisabled?: boolean;
  onPress: () => void;
  testID?: string;
}

export const AuthButton = ({ label, isBusy, ...button }: AuthButtonProps) => (
  <Button accessibilityLabel={label} variant="loginPopUpBtn" width="100%" {...button}>
    {isBusy ? <Spinner color="white" size="sm" /> : label.toUpperCase()}
  </Button>
);
