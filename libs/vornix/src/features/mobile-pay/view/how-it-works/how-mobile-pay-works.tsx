import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { SettingModalHeader } from "vornix/widgets/headers/setting-modal-header";
import { FullBottomButton } from "vornix/widgets/small/full-bottom-button";
import { StepsInPictures } from "./steps-in-pictures";
import { StepsList } from "./steps-list";

/** Explains how to pay a check with the phone. */
export const HowMobilePayWorks = observer(function HowMobilePayWorks({
  onClose,
}: {
  onClose: () => void;
}) {
  const { mobilePay, common } = useStore();
  const hasTableCode = mobilePay?.checkModel.order?.mobilePayEnable?.tableMobilePayEnable;
  const brandName = common.appAttributes?.concept?.conceptCodeDesc ?? "";
  const title = hasTableCode ? "3 steps to mobile pay" : "How does Mobile Pay work?";
  return (
    <Box bg="mobilePayBgColor" flex={1}>
      <SettingModalHeader navigation={{ goBack: onClose }} setting={{ title }} />
      <Divider bg="themeSectionSeparator" />
      <ScrollView flex={1}>
        {hasTableCode ? (
          <StepsInPictures brandName={brandName} />
        ) : (
          <StepsList brandName={brandName} />
        )}
      </ScrollView>
      <Box bg="mobilePayBgColor" pb={`${Math.max(useInsets().bottom, 10)}px`} shadow={9}>
        <FullBottomButton
          buttonAction={onClose}
          buttonLabel={t("text.mpay.how_it_works_cta", "GOT IT")}
          fontSize={16}
          fontWeight={400}
          letterSpacing={-0.5}
        />
      </Box>
    </Box>
  );
});
