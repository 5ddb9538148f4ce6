import type { BoxProps } from "vornix/ui/elements/box";
import { FormControl, FormControlErrorMessage } from "vornix/ui/form/form-control";
import { KVSpacer } from "./kv-spacer";
import { KVText } from "./kv-text";

interface FieldFrameProps extends BoxProps {
  error?: string;
  /** Nothing stands beneath a field that is right; otherwise room for a line does. */
  isClose?: boolean;
}

/** A control with what is wrong with it, which screen readers say together. */
export function FieldFrame({ error, isClose = false, children, ...box }: FieldFrameProps) {
  return (
    <FormControl isInvalid={Boolean(error)} {...box}>
      {children}
      {error ? (
        <FormControlErrorMessage mt={2}>
          <KVText.Error>{error}</KVText.Error>
        </FormControlErrorMessage>
      ) : (
        !isClose && <KVSpacer />
      )}
    </FormControl>
  );
}
