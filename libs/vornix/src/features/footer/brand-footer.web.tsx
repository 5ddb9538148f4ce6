import { observer } from "mobx-react-lite";
import { publicLinks } from "vornix/api/public-links";
import { hasHelp } from "vornix/features/header/web/site-menu";
import { useSiteSettings } from "vornix/features/header/web/use-site-settings";
import { getEnvProps } from "vornix/foundation/environment";
import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack, Stack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { useSiteLink } from "vornix/widgets/tracking/use-site-link";

/** The footer of the site's pages. It needs no stores. */
export const BrandFooter = observer(function BrandFooter() {
  const settings = useSiteSettings();
  const careers = getEnvProps().CAREERS_SITE_URL || settings?.configs?.globalBannerCareersUrl;
  // The app's preview runs in a browser, so it also loads this file.
  if (useIsPhoneApp()) return null;
  return (
    <Stack
      alignItems="center"
      bg="headerBackgroundTop"
      borderColor="themeSectionSeparator"
      borderTopWidth={1}
      direction={{ base: "column", md: "row" }}
      justifyContent="space-between"
      mt="auto"
      px={{ base: 2, md: 9 }}
      py={3}
      role="contentinfo"
    >
      <Text color="pageHeaderText" fontSize={16} fontWeight={600}>
        {settings?.concept?.conceptCodeDesc ?? getEnvProps().APP_NAME}
      </Text>
      <HStack flexWrap="wrap" justifyContent="center">
        <FooterLink path={publicLinks.legalNotices}>
          {t("text.site.footer.terms", "Terms")}
        </FooterLink>
        <FooterLink path={publicLinks.privacyPolicy}>
          {t("text.site.footer.privacy", "Privacy Notice")}
        </FooterLink>
        {hasHelp(settings) && (
          <FooterLink path="/help">{t("text.site.footer.help", "Help")}</FooterLink>
        )}
        {careers ? (
          <FooterLink path={careers}>{t("text.site.footer.careers", "Careers")}</FooterLink>
        ) : null}
      </HStack>
    </Stack>
  );
});

const FooterLink = ({ path, children }: { path: string; children: string }) => (
  <Pressable {...useSiteLink(path)} justifyContent="center" minHeight="44px" px={3}>
    <Text color="pageHeaderText" fontSize={14}>
      {children}
    </Text>
  </Pressable>
);
