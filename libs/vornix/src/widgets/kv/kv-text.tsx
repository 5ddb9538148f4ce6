/*
 * Builds a family of text components from one base. The base looks up the text by its key, with
 * the children as default, and each named member adds a preset of props to it.
 */
import { Text, type TextProps } from "vornix/ui/elements/text";
import { renderText } from "./resource-text";

export interface KVTextProps extends TextProps {
  /** The key of the text in the resource bundle. The children are the default. */
  i18nKey?: string;
}

const PlainText = ({ i18nKey, children, ...props }: KVTextProps) => (
  <Text {...props}>{renderText(children, i18nKey)}</Text>
);

/**
 * The caller's props follow the preset, so one use can change the variant or the role. Call this
 * at module level only: a call during a render would give a new component type each time, and
 * React would mount the text anew.
 */
const styled = (preset: KVTextProps) => (props: KVTextProps) => (
  <PlainText {...preset} {...props} />
);

/**
 * Tells screen readers the rank of a heading, which the variant alone sets only by its looks.
 */
const heading = (level: number) => ({ role: "heading", "aria-level": level }) as const;

export const KVText = Object.assign(PlainText, {
  Heading1: styled({ variant: "heading1", ...heading(1) }),
  Heading2: styled({ variant: "heading2", ...heading(2) }),
  Heading3: styled({ variant: "heading3" }),
  Display: styled({ variant: "display" }),
  Title: styled({ variant: "title" }),
  SubTitle: styled({ variant: "subTitle" }),
  TextLDark: styled({ variant: "textL_Dark" }),
  TextLLight: styled({ variant: "textL_Light" }),
  TextMDark: styled({ variant: "textM_Dark" }),
  TextMLight: styled({ variant: "textM_Light" }),
  Tooltip: styled({ variant: "tooltip" }),
  Error: styled({ variant: "error" }),
  ButtonL: styled({ variant: "buttonL" }),
  ButtonM: styled({ variant: "buttonM" }),
  Caption: styled({ variant: "caption" }),
  Link: styled({ variant: "link" }),
  HyperLink: styled({ variant: "hyperlink" }),
});
