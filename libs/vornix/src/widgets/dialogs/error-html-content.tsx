import type { DialogOptions } from "vornix/core/messages/dialog-options";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { HtmlComp } from "../media/html-comp";

const text = { color: "themeTextColor", textAlign: "center" } as const;

export function ErrorHTMLContent({ dialogOptions }: { dialogOptions?: DialogOptions | null }) {
  const { isRichText, i18ResourceString: key, params, normalHtml } = dialogOptions ?? {};
  if (!isRichText) return null;
  return (
    <Box my={2} space={2}>
      {key && <HtmlComp baseStyle={text} innerHtml={t(key, key, params)} />}
      {normalHtml && <HtmlComp baseStyle={text} innerHtml={normalHtml} />}
    </Box>
  );
}
