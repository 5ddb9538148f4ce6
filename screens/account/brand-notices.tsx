import {
  CollapsableDropdown,
  type SettingType,
} from "vornix/features/account/help/collapsable-dropdown";
import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { SettingModalHeader } from "vornix/widgets/headers/setting-modal-header";
import type { Navigator } from "../../navigation/open-route";
import { readParam } from "../../navigation/route-params";
import type { Route } from "../../navigation/screen-params";

interface NoticeProps {
  navigation: Navigator;
  route: Route<"Faqs" | "LegalNotice" | "PrivacyNotice">;
}

interface BrandNoticeProps extends NoticeProps {
  settingType: SettingType;
  usualTitle: string;
}

function BrandNotice({ navigation, route, settingType, usualTitle }: BrandNoticeProps) {
  const setting = readParam(route.params, "setting", 0);
  const title = setting?.title ?? usualTitle;
  return (
    <Box bg={settingType === "faq" ? "white" : "role.page"} flex={1}>
      <SettingModalHeader navigation={navigation} setting={{ title }} />
      <Divider bg="themeSectionSeparator" />
      <CollapsableDropdown settingType={settingType} />
    </Box>
  );
}

export const Faqs = (props: NoticeProps) => (
  <BrandNotice settingType="faq" usualTitle="FAQs" {...props} />
);
export const PrivacyNotice = (props: NoticeProps) => (
  <BrandNotice settingType="privacy" usualTitle="Privacy Notice" {...props} />
);
export const LegalNotice = (props: NoticeProps) => (
  <BrandNotice settingType="legal" usualTitle="Legal Notice" {...props} />
);
