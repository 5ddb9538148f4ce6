import type { Ref } from "react";
import { Text as NativeText, type TextProps as NativeTextProps } from "react-native";
import { defineElement } from "../style/element-kind";
import type { LabelProps } from "../style/kit";
import { useElement } from "../style/kit-context";
import type { KitProps } from "../style/style-types";

const kind = defineElement(
  "Text",
  "text",
  { baseStyle: { fontFamily: "body", fontSize: "sm", color: "gray.900" } },
  ["adjustsFontSizeToFit", "allowFontScaling", "ellipsizeMode", "href", "hrefAttrs"].concat(
    ["lineBreakMode", "maxFontSizeMultiplier", "minimumFontScale", "numberOfLines", "selectable"],
    ["suppressHighlighting", "textBreakStrategy"],
  ),
);

export interface TextProps
  extends KitProps,
    LabelProps,
    Omit<NativeTextProps, keyof KitProps | "disabled"> {
  ref?: Ref<NativeText>;
}

/** A text in the theme's type. */
export function Text({ ref, ...props }: TextProps) {
  const { native, style, props: all } = useElement(kind, props);
  if (all.noOfLines) native.numberOfLines = all.noOfLines;
  return <NativeText ref={ref} {...native} style={all.underline ? [style, underlined] : style} />;
}

const underlined = { textDecorationLine: "underline" } as const;
