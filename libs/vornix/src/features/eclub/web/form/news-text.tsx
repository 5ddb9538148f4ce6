import { observer } from "mobx-react-lite";
import { publicLinks } from "vornix/api/public-links";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandImage } from "vornix/widgets/brand/brand-image";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { taggedText } from "vornix/widgets/kv/tagged-text";
import { HtmlComp } from "vornix/widgets/media/html-comp";
import { LinkComp } from "vornix/widgets/tracking/link-comp";
import { Building } from "../building";

/** Invites guests to join by text message. */
export const NewsText = observer(function NewsText() {
  const isNarrow = useIsNarrow();
  const subHeading = t("text.eclub.join_eclub_sms_subs_sub_heading", "");
  const size = isNarrow ? "" : "desktop_";
  return (
    <Box pb="164px" variant="eClubNewsBox">
      <Building height="140px" />
      <Text aria-level={2} role="heading" variant="eClub_newsTextHeading">
        {t(`text.eclub.join_eclub_sms_subs_${size}heading`, "Let’s text!")}
      </Text>
      {subHeading ? <Text variant="eClub_newsTextSubHeading">{subHeading}</Text> : null}
      {isNarrow ? <TapToJoin /> : <HowToJoin />}
      <Text variant="eClub_smsTextFooterText">
        {taggedText(
          t(
            "text.eclub.join_eclub_sms_subs_footer_message",
            "By texting in, you agree to receive recurring messages from Pennafor. Automated marketing messages will be sent to the number provided. Consent is not a condition of purchase. Msg&data rates may apply. Text HELP to help, STOP to cancel. Visit our <0>Legal Notices</0> page for more information.",
          ),
          [
            (words) => (
              <LinkComp href={publicLinks.legalNotices}>
                <Text underline variant="eClub_smsTextFooterLegalNoticeText">
                  {words}
                </Text>
              </LinkComp>
            ),
          ],
        )}
      </Text>
    </Box>
  );
});

const Phone = () => (
  <BrandImage alt="" fileName="join-eclub-text" height="60px" resizeMode="contain" width="50px" />
);

const TapToJoin = observer(() => {
  const href = useTextMessageLink();
  const row = (
    <HStack variant="eClub_smsTextHStack">
      <Phone />
      <HtmlComp
        baseStyle={{ flexShrink: 1 }}
        innerHtml={t(
          "text.eclub.join_eclub_sms_subs_sms_details_mobile",
          "<span><b>TAP TO JOIN</b> to get text updates from us, too.</span>",
        )}
      />
    </HStack>
  );
  return href ? <Pressable href={href}>{row}</Pressable> : row;
});

const HowToJoin = observer(() => {
  const details = useStore().user.getJoinEClubSMSDetails();
  const strong = (words: string) => <Text variant="eclub_smsText_Info">{words}</Text>;
  return (
    <HStack variant="eClub_smsTextHStack">
      <Phone />
      <Text flexShrink={1} variant="eClub_smsText">
        {taggedText(
          t(
            "text.eclub.join_eclub_sms_subs_sms_details",
            "Text <0>{{message}}</0> to <1>{{phoneNumber}}</1> to receive SMS updates, too!",
            details ?? {},
          ),
          [strong, strong],
        )}
      </Text>
    </HStack>
  );
});

function useTextMessageLink() {
  const { platformUtil, user } = useStore();
  const { joinEclubMobileSMSUrl: service } = user.joinEclubModel;
  const details = user.getJoinEClubSMSDetails();
  if (service || !details) return service;
  // iPhones need another separator before the message.
  const separator = platformUtil.platformDetails().os === "iOS" ? "&" : "?";
  return `sms:${details.phoneNumber}${separator}body=${details.message}`;
}
