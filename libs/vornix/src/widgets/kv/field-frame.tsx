/*
 * Wraps a field's control in a `FormControl` and shows either the error message or a spacer below
 * it.
 */
import type { BoxProps } from "vornix/ui/elements/box";
import { FormControl, FormControlErrorMessage } from "vornix/ui/form/form-control";
import { KVSpacer } from "./kv-spacer";
import { KVText } from "./kv-text";

interface FieldFrameProps extends BoxProps {
  error?: string;
  /** Leaves out the space below a field that has no error. */
  isCompact?: boolean;
}

/**
 * An empty `error` counts as none: `Boolean("")` is false, so the field stays valid and gets the
 * spacer unless `isCompact` is set.
 */
export function FieldFrame({ error, isCompact = false, children, ...box }: FieldFrameProps) {
  return (
    <FormControl isInvalid={Boolean(error)} {...box}>
      {children}
      {error ? (
        <FormControlErrorMessage mt={2}>
          <KVText.Error>{error}</KVText.Error>
        </FormControlErrorMessage>
      ) : (
        !isCompact && <KVSpacer />
      )}
    </FormControl>
  );
}
