import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { getEnvProps } from "vornix/foundation/environment";
import { t } from "vornix/foundation/texts";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";

const usualPages = {
  TERMS: "https://www.opentable.com/legal/terms-and-conditions",
  PRIVACY: "https://www.opentable.com/legal/privacy-policy",
};

/** The dress code, and links to the terms that the guest accepts. */
export const StaticText = observer(function StaticText() {
  const { platformUtil } = useStore();
  const isPhoneApp = useIsPhoneApp();
  const verb = useIsNarrow() || isPhoneApp ? "tapping" : "clicking";
  const dressNotice = t("text.reserve_table.polite_dress_notice", "");
  // A new tab keeps the form open.
  const open = (page: "TERMS" | "PRIVACY") => () =>
    platformUtil.openNewUrlTab(
      getEnvProps()[`RESERVATION_PROVIDER_${page}_URL`] || usualPages[page],
    );
  return (
    <VStack space={3}>
      {dressNotice ? <Text variant="reservationPoliteDressText">{dressNotice}</Text> : null}
      <Text variant="reservationPoliteDressText">
        {t("reservation_text_agree.opentable", `By ${verb} Reserve, you agree to the Open Table`, [
          verb,
        ])}{" "}
        <Text {...link} onPress={open("TERMS")}>
          {t("text_reservation_terms.of.use", "Terms of Use")}
        </Text>
        {` ${t("text_reservation_and", "and")} `}
        <Text {...link} onPress={open("PRIVACY")}>
          {t("text_reservation_privacy.policy", "Privacy Policy")}
        </Text>
        .
      </Text>
    </VStack>
  );
});

const link = { role: "link", underline: true, variant: "reservationStaticLinkText" } as const;
