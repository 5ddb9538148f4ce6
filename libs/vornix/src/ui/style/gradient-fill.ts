import { type ComponentType, createElement, type ReactElement } from "react";
import { StyleSheet } from "react-native";

/** The component that renders a gradient. */
export type GradientView = ComponentType<{
  colors: readonly [string, string, ...string[]];
  start?: [number, number];
  end?: [number, number];
  style?: object;
}>;

interface GradientFill {
  colors: [string, string, ...string[]];
  start?: [number, number];
  end?: [number, number];
}

/**
 * Removes a gradient from a style and returns a view for it, to be rendered behind the content.
 * Without a gradient view, the style gets the gradient's first colour.
 */
export function takeGradient(
  style: Record<string, unknown>,
  gradientView: GradientView | undefined,
): ReactElement | null {
  const gradient = style.backgroundColor as GradientFill | string | null | undefined;
  if (typeof gradient !== "object" || !gradient) return null;
  style.backgroundColor = gradientView ? null : gradient.colors[0];
  if (!gradientView) return null;
  const corners = Object.entries(style).filter(([name]) => name.endsWith("Radius"));
  return createElement(gradientView, {
    ...gradient,
    key: "fill",
    style: [StyleSheet.absoluteFill, Object.fromEntries(corners)],
  });
}
