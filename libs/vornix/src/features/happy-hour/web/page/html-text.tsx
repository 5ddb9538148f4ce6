import type { StyleRecord, VariantName } from "vornix/ui/style/style-types";
import { useToken } from "vornix/ui/style/use-token";
import { HtmlComp } from "vornix/widgets/media/html-comp";

/** A formatted text of the restaurant in one of the theme's styles. */
export function HtmlText({ html, variant }: { html: string; variant: VariantName }) {
  const style = useToken<StyleRecord>("components.Text.variants", variant);
  return <HtmlComp baseStyle={style} innerHtml={html} />;
}
