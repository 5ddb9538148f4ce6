import type { ReactNode } from "react";
import { Text } from "vornix/ui/elements/text";

/** Shows the error of the field above it. */
export const FieldError = ({ children }: { children?: ReactNode }) =>
  children ? (
    <Text accessibilityLiveRegion="polite" color="role.error" fontSize={12} lineHeight={16}>
      {children}
    </Text>
  ) : null;
