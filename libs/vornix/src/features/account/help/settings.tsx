import { observer } from "mobx-react-lite";
import ApiServices from "vornix/api/api-services";
import { publicLinks } from "vornix/api/public-links";
import { useStore } from "vornix/core/use-store";
import { getEnvProps } from "vornix/foundation/environment";
import { t } from "vornix/foundation/texts";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { privacyPage, termsPage } from "../legal-pages";
import { type Setting, SettingListItem } from "./setting-list-item";
import { useBiometricsSetting } from "./use-biometrics-setting";

const faqPage = () => {
  const site = ApiServices.Config.getDefaultAPIPrefix() ?? "";
  return site + (getEnvProps().FAQ_PUNCHOUT_LINK || publicLinks.faqs);
};

const pages = (): Setting[] => [
  { key: "FAQ", title: "FAQs", openUrl: faqPage() },
  { key: "PRIVACY_NOTICE", title: "Privacy Notice", openUrl: privacyPage() },
  { key: "LEGAL_NOTICE", title: "Legal Notice", openUrl: termsPage() },
  {
    key: "DO_NOT_SELL_DATA_REQUEST",
    title: t(
      "label.footer.donotsharemypersonalinformation",
      "Do Not Sell or Share My Personal Information",
    ),
    openUrl: publicLinks.doNotSellDataRequest,
    height: 24,
  },
];

/** The app's settings, and links to the brand's FAQs and legal pages. */
export const Settings = observer(function Settings() {
  const { platformUtil, user } = useStore();
  const biometrics = useBiometricsSetting();
  const settings: Setting[] = [
    {
      key: "PUSH_NOTIFICATIONS",
      title: "Push Notifications",
      hasSwitch: true,
      isChecked: user.pushNotificationPermissionGranted,
      // The guest changes this permission in the phone's settings.
      execute: () => platformUtil.goToURL("settings"),
    },
    ...pages(),
  ];
  if (biometrics.isOffered) {
    settings.unshift({
      key: "USE_BIOMETRICS",
      title: t("title.settings.biometrics_toggle_title", "Use Biometrics"),
      hasSwitch: true,
      isChecked: biometrics.isChecked,
      execute: biometrics.flip,
    });
  }
  return (
    <ScrollView
      bg="settingScreenBg"
      contentContainerStyle={{ alignItems: "center", paddingBottom: 24, paddingTop: 4 }}
      flex={1}
    >
      {settings.map((setting) => (
        <SettingListItem key={setting.key} setting={setting} />
      ))}
    </ScrollView>
  );
});
