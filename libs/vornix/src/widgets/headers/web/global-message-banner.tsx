import { observer } from "mobx-react-lite";
import { lazy, Suspense } from "react";
import { useStore } from "vornix/core/use-store";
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

/** What the server's texts tell every guest of the site, above the header of each page. */
export const GlobalMessageBanner = observer(function GlobalMessageBanner() {
  const { common, user } = useStore();
  const padding = useToken<number>("colors", "globalMessageBannerPadding");
  const careersLetters = useToken<StyleRecord>("components.Text.variants", "globalBannerCareer");
  if (!common.shouldShowGlobalBanner) return null;
  const careers = common.isCareersLinkAvailableInRB ? t("header.label.careers") : "";
  const userName = escapeHtml(user.userProfile?.firstName ?? "");
  let message = "";
  if (common.isGlobalBannerMessageAvailableInRB) {
    message = t("header.richtext.globalBannerMessage");
  } else if (common.isWelcomeBannerMessageAvailableInRB) {
    message = t("header.richtext.welcomeBannerMessage", undefined, { userName });
  }
  return (
    <HStack
      alignItems="center"
      bg="globalBannerBg"
      onLayout={({ nativeEvent }) => common.setGlobalBannerHeight(nativeEvent.layout.height)}
      px={padding}
      py={2}
      variant="globalBanner"
    >
      <Box alignItems="center" flex={1}>
        <Message html={message} letters={{ ...letters, textAlign: "center" }} />
      </Box>
      {careers ? (
        <LinkComp
          className="trackContent"
          dataLinkInfo="global banner | careers link"
          href={common.appAttributes?.configs?.globalBannerCareersUrl ?? ""}
        >
          <Message html={careers} letters={careersLetters} />
        </LinkComp>
      ) : null}
    </HStack>
  );
});

/** Its plain words stand there first, so that nothing below moves when the formatted ones come. */
const Message = ({ html, letters }: { html: string; letters?: StyleRecord }) => (
  <Suspense fallback={<Text {...letters}>{wordsOf(html)}</Text>}>
    <HtmlComp baseStyle={letters} innerHtml={html} />
  </Suspense>
);

const wordsOf = (html: string) =>
  new DOMParser().parseFromString(html, "text/html").body.textContent;
