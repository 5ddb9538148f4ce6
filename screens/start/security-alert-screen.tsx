import ApiServices from "vornix/api/api-services";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { Button } from "vornix/ui/elements/button";
import { NoticeScreen } from "./notice-screen";
import { ScreenStatusBar } from "./screen-status-bar";
import { useHiddenSplash } from "./use-hidden-splash";

/** Warns that the connection to the services couldn't be verified. */
export function SecurityAlertScreen() {
  const { platformUtil } = useStore();
  useHiddenSplash();

  return (
    <NoticeScreen
      iconName="exclamation-with-theme-border"
      text={t(
        "text.security_alert.body",
        "We can't make sure that this connection is safe, so we have paused the app to protect your details. Please try another network, or order on our website.",
      )}
      title={t("text.security_alert.title", "Security Alert")}
    >
      <ScreenStatusBar screen="AppError" />
      <Button
        alignSelf="stretch"
        onPress={() => platformUtil.redirectToURL(ApiServices.Config.getDefaultAPIPrefix())}
        variant="criticalModeOrderCTA"
      >
        {t("button.security_alert.order_from_website", "Order From Website")}
      </Button>
    </NoticeScreen>
  );
}
