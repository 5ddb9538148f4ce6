/*
 * Wraps a receipt's content in a background with torn paper teeth on top. The spacer comes first
 * because the edge is drawn above the background's own box and would otherwise overlap what
 * precedes it.
 */
import type { ReactNode } from "react";
import { useToken } from "vornix/ui/style/use-token";
import { type ColorTokenKeys, DesignToken } from "../design-token";
import { KVBackgroundContainer } from "../kv-background-container";
import { KVSpacer } from "../kv-spacer";
import { KVZigZagEdge } from "../kv-zig-zag-edge";

interface ReceiptContainerProps {
  /** Should match the receipt's background. */
  zigZagEdgeColor: ColorTokenKeys;
  children?: ReactNode;
}

/** A receipt with a torn upper edge. */
export function Container({ zigZagEdgeColor, children }: ReceiptContainerProps) {
  // Resolves the token's name to the theme's value, which the edge uses as the fill of its SVG.
  const color = useToken("colors", DesignToken.color[zigZagEdgeColor]);
  return (
    <>
      <KVSpacer size="md" />
      <KVBackgroundContainer position="relative">
        <KVZigZagEdge color={color} />
        {children}
      </KVBackgroundContainer>
    </>
  );
}
