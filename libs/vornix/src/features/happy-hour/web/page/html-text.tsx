import type { StyleRecord, VariantName } from "vornix/ui/style/style-types";
import { useToken } from "vornix/ui/style/use-token";
import { HtmlComp } from "vornix/widgets/media/html-comp";

/** Renders HTML in one of the theme's text styles. */
export function HtmlText({ html, variant }: { html: string; variant: VariantName }) {
  const style = useToken<StyleRecord>("components.Text.variants", variant);
  return <HtmlComp baseStyle={style} innerHtml={html} />;
}
