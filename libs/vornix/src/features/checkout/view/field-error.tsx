import type { ReactNode } from "react";
import { Text } from "vornix/ui/elements/text";

/** What is wrong with the field above. */
export const FieldError = ({ children }: { children?: ReactNode }) =>
  children ? (
    <Text accessibilityLiveRegion="polite" color="role.error" fontSize={12} lineHeight={16}>
      {children}
    </Text>
  ) : null;
