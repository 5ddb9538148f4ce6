import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { useKeyboardHeight } from "vornix/widgets/hooks/use-keyboard";
import { scaling } from "vornix/widgets/layout/scaling";
import { removePaddingIfKeyboardOpen } from "vornix/widgets/layout/screen-edges";
import { TwoCTAs } from "../form/two-ctas";

interface FooterProps {
  onCancel?: () => void;
  onJoin?: () => void;
  isDisabled?: boolean;
  isBusy?: boolean;
}

/** The buttons below the form to join. */
export function Footer({ onJoin, ...buttons }: FooterProps) {
  const { bottom } = useInsets();
  const space = removePaddingIfKeyboardOpen(bottom, useKeyboardHeight(), scaling.vs(10));
  return (
    <Box bg="role.card" pb={`${space}px`} pt={1} shadow={5} style={raised}>
      <TwoCTAs
        confirmText={t("text.joinwaitlist.cta.joinwaitlist", "JOIN WAITLIST")}
        onConfirm={onJoin}
        {...buttons}
      />
    </Box>
  );
}

const raised = { elevation: 14 };
