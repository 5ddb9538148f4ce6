/*
 * Puts a fixed gap between neighbours, as an empty box with a width or a height.
 */
import { Box } from "vornix/ui/elements/box";
import { DesignToken, type SpacingTokenKeys } from "./design-token";
import { useAtBreakpoint } from "./use-at-breakpoint";

interface KVSpacerProps {
  size?: SpacingTokenKeys;
  /** Use "vertical" between the items of a row. */
  orientation?: "horizontal" | "vertical";
}

export function KVSpacer({ size = "sm", orientation = "horizontal" }: KVSpacerProps) {
  // The token can differ by breakpoint, so it is resolved to one number first. The boxes must not
  // shrink, or a crowded container would squeeze the gap.
  const extent = `${useAtBreakpoint<number>(DesignToken.space[size])}px`;
  return orientation === "vertical" ? (
    <Box flexShrink={0} width={extent} />
  ) : (
    <Box flexShrink={0} height={extent} />
  );
}
