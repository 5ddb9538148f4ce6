import { Box } from "vornix/ui/elements/box";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { useKeyboardHeight } from "vornix/widgets/hooks/use-keyboard";
import { scaling } from "vornix/widgets/layout/scaling";
import { removePaddingIfKeyboardOpen } from "vornix/widgets/layout/screen-edges";
import { AuthFooterText } from "vornix/widgets/small/auth-footer-text";
import { FullBottomButton } from "vornix/widgets/small/full-bottom-button";

interface CreateAccountActionProps {
  label: "CREATE ACCOUNT" | "SUBMIT";
  isBusy: boolean;
  onPress: () => void;
  /** Opens the login, for guests who already have an account. */
  onLogIn?: () => void;
}

/** The buttons below the form for a new account. */
export function CreateAccountAction(props: CreateAccountActionProps) {
  const { label, isBusy, onPress, onLogIn } = props;
  const space = removePaddingIfKeyboardOpen(
    useInsets().bottom,
    useKeyboardHeight(),
    scaling.vs(10),
  );
  return (
    <Box bg="mobileCreateAccountDetailsSectionBackgroundColor" pb={`${space}px`} shadow={4}>
      <FullBottomButton
        buttonAction={onPress}
        buttonLabel={label}
        fontSize={16}
        fontWeight={400}
        isDisabled={isBusy}
      />
      {onLogIn && (
        <Box pt={3}>
          <AuthFooterText
            activeText="Log In"
            onPress={onLogIn}
            passiveText="Already have an account?"
          />
        </Box>
      )}
    </Box>
  );
}
