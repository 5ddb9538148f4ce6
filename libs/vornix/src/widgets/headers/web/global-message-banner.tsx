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

/** Few brands have something to announce, and reading its HTML takes much code. */
const HtmlComp = lazy(async () => ({ default: (await import("../../media/html-comp")).HtmlComp }));

const letters = { color: "globalBannerText", fontSize: { base: "xs", lg: "sm" } } as const;

/**
 * What the server's texts tell every guest of the site, above the header of each page. It needs no
 * stores, so that the page stands in its place before they come.
 */
export const GlobalMessageBanner = observer(function GlobalMessageBanner() {
  const { common, user } = useOptionalStore() ?? {};
  const padding = useToken<number>("colors", "globalMessageBannerPadding");
  const careersLetters = useToken<StyleRecord>("components.Text.variants", "globalBannerCareer");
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
      // Measured once more when there is a store to tell.
      key={common ? "told" : "untold"}
      onLayout={({ nativeEvent }) => common?.setGlobalBannerHeight(nativeEvent.layout.height)}
      px={padding}
      py={2}
      variant="globalBanner"
    >
      <Box alignItems="center" flex={1}>
        <Message html={news || welcome} letters={{ ...letters, textAlign: "center" }} />
      </Box>
      {careers ? (
        <LinkComp
          className="trackContent"
          dataLinkInfo="global banner | careers link"
          href={common?.appAttributes?.configs?.globalBannerCareersUrl ?? ""}
        >
          <Message html={careers} letters={careersLetters} />
        </LinkComp>
      ) : null}
    </HStack>
  );
});

/** Its plain words stand there first, so that nothing below moves when the formatted ones come. */
function Message({ html, letters }: { html: string; letters?: StyleRecord }) {
  const hasStores = useOptionalStore() !== null;
  const words = <Text {...letters}>{wordsOf(html)}</Text>;
  if (!hasStores) return words;
  return (
    <Suspense fallback={words}>
      <HtmlComp baseStyle={letters} innerHtml={html} />
    </Suspense>
  );
}

const wordsOf = (html: string) =>
  new DOMParser().parseFromString(html, "text/html").body.textContent;
