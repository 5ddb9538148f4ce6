import type { StyleRecord, VariantName } from "vornix/ui/style/style-types";
import { useToken } from "vornix/ui/style/use-token";
import { HtmlComp } from "../media/html-comp";

interface StyledHtmlProps {
  html: string;
  /** One of the page's kinds of text. */
  variant: VariantName;
  textAlign?: "center";
}

/** A formatted text in one of the page's styles. */
export function StyledHtml({ html, variant, textAlign }: StyledHtmlProps) {
  const style = useToken<StyleRecord>("components.Text.variants", variant);
  return <HtmlComp baseStyle={textAlign ? { ...style, textAlign } : style} innerHtml={html} />;
}
