import type { StyleRecord, VariantName } from "vornix/ui/style/style-types";
import { useToken } from "vornix/ui/style/use-token";
import { HtmlComp } from "../media/html-comp";

interface StyledHtmlProps {
  html: string;
  /** A text variant of the theme. */
  variant: VariantName;
  textAlign?: "center";
}

/** Renders HTML in one of the theme's text styles. */
export function StyledHtml({ html, variant, textAlign }: StyledHtmlProps) {
  const style = useToken<StyleRecord>("components.Text.variants", variant);
  return <HtmlComp baseStyle={textAlign ? { ...style, textAlign } : style} innerHtml={html} />;
}
