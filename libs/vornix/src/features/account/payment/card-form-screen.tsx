import type { ReactNode } from "react";
import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { useSubmitLock } from "vornix/widgets/hooks/use-submit-lock";
import { AboveKeyboard } from "vornix/widgets/scrollers/above-keyboard";
import { ClosableHeader } from "../closable-header";

/** The screen around the form for a card. */
export function CardFormScreen({ title, children }: { title: string; children: ReactNode }) {
  const { once, goBack } = useSubmitLock();
  return (
    <Box bg="addEditCreditCard_scrollView_backgroundColor" flex={1}>
      <ClosableHeader onClose={() => once(goBack)} title={title} />
      <Divider bg="themeSectionSeparator" />
      <AboveKeyboard onIPhones>{children}</AboveKeyboard>
    </Box>
  );
}
