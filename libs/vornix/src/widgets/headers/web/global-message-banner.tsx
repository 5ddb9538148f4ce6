import { observer } from "mobx-react-lite";
import { lazy, Suspense } from "react";
import { useOptionalStore } from "vornix/core/use-store";
import { escapeHtml } from "vornix/foundation/escape-html";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import type { StyleRecord } from "vornix/ui/style/style-types";
import { useToken } from "vornix/ui/style/use-token";
import { LinkComp } from "../../tracking/link-comp";

/** Lazy, because the code that renders HTML is large. */
const HtmlComp = lazy(async () => ({ default: (await import("../../media/html-comp")).HtmlComp }));

const textStyle = { color: "globalBannerText", fontSize: { base: "xs", lg: "sm" } } as const;

/** Shows the announcements from the server's texts, even before the stores have loaded. */
export const GlobalMessageBanner = observer(function GlobalMessageBanner() {
  const { common, user } = useOptionalStore() ?? {};
  const padding = useToken<number>("colors", "globalMessageBannerPadding");
  const careersTextStyle = useToken<StyleRecord>("components.Text.variants", "globalBannerCareer");
  const careers = t("header.label.careers", "");
  const news = t("header.richtext.globalBannerMessage", "");
  const userName = escapeHtml(user?.userProfile?.firstName ?? "");
  const welcome = user?.isAuthenticated
    ? t("header.richtext.welcomeBannerMessage", "", { userName })
    : "";
  if (!news && !careers && !welcome) return null;
  return (
    <HStack
      alignItems="center"
      bg="globalBannerBg"
      // Remounts when the stores have loaded, to report the banner's height.
      key={common ? "told" : "untold"}
      onLayout={({ nativeEvent }) => common?.setGlobalBannerHeight(nativeEvent.layout.height)}
      px={padding}
      py={2}
      variant="globalBanner"
    >
      <Box alignItems="center" flex={1}>
        <Message html={news || welcome} textStyle={{ ...textStyle, textAlign: "center" }} />
      </Box>
      {careers ? (
        <LinkComp
          className="trackContent"
          dataLinkInfo="global banner | careers link"
          href={common?.appAttributes?.configs?.globalBannerCareersUrl ?? ""}
        >
          <Message html={careers} textStyle={careersTextStyle} />
        </LinkComp>
      ) : null}
    </HStack>
  );
});

/** Shows the plain text until the code that renders HTML has loaded. */
function Message({ html, textStyle }: { html: string; textStyle?: StyleRecord }) {
  const hasStores = useOptionalStore() !== null;
  const words = <Text {...textStyle}>{wordsOf(html)}</Text>;
  if (!hasStores) return words;
  return (
    <Suspense fallback={words}>
      <HtmlComp baseStyle={textStyle} innerHtml={html} />
    </Suspense>
  );
}

const wordsOf = (html: string) =>
  new DOMParser().parseFromString(html, "text/html").body.textContent;
