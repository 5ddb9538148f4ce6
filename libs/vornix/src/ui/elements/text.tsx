import { createContext, type Ref, use } from "react";
import { Text as NativeText, type TextProps as NativeTextProps } from "react-native";
import { defineElement } from "../style/element-kind";
import type { KitElement } from "../style/kit";
import { useElement } from "../style/kit-context";
import type { LabelProps } from "../style/look";
import type { KitProps, OwnVariant, VariantName } from "../style/style-types";
import { isBareText } from "./bare-text";
import { pressText } from "./press-text";
import { separateTexts } from "./separate-texts";
import { withAnnouncement } from "./with-announcement";

const kind = defineElement(
  "Text",
  "text",
  { baseStyle: { fontFamily: "body", fontSize: "sm", color: "gray.900" } },
  [
    "adjustsFontSizeToFit",
    "allowFontScaling",
    "ellipsizeMode",
    "href",
    "hrefAttrs",
    "lineBreakMode",
    "maxFontSizeMultiplier",
    "minimumFontScale",
    "numberOfLines",
    "selectable",
    "suppressHighlighting",
    "textBreakStrategy",
  ],
);
const inlineKind = { ...kind, isInline: true };

const SurroundingText = createContext<LabelProps | undefined>(undefined);

export interface TextProps extends KitProps, LabelProps, Omit<NativeTextProps, keyof KitProps> {
  ref?: Ref<NativeText>;
}

/**
 * A text in the theme's typography. Nested texts inherit the font of the outer one. By default, it
 * ignores the phone's text size setting.
 */
export function Text<Name extends VariantName>(props: TextProps & OwnVariant<"Text", Name>) {
  const around = use(SurroundingText);
  const own = around ? { ...props, ...around } : props;
  const element = useElement(around ? inlineKind : kind, own);
  if (props.onPress) pressText(element);
  const { native, style, props: all, inline } = element;
  if (isHeading(native)) native["aria-level"] ??= 2;
  if (all.noOfLines) native.numberOfLines = all.noOfLines;
  native.children = withAnnouncement(separateTexts(props.children), native);
  const text = (
    <NativeText
      allowFontScaling={false}
      {...native}
      style={all.underline ? [style, underlined] : style}
    />
  );
  if (isBareText(props.children)) return text;
  return <SurroundingText value={inline}>{text}</SurroundingText>;
}

const isHeading = ({ accessibilityRole, role }: KitElement<unknown>["native"]) =>
  role === "heading" || accessibilityRole === "header";

const underlined = { textDecorationLine: "underline" } as const;
