import { t } from "vornix/foundation/texts";
import { NoticeScreen } from "./notice-screen";
import { ScreenStatusBar } from "./screen-status-bar";
import { useHiddenSplash } from "./use-hidden-splash";

/** Shown while the phone is offline. */
export function NoNetwork() {
  useHiddenSplash();
  return (
    <NoticeScreen
      iconName="wifi-disconnected"
      text={t(
        "text.no_network.body",
        "Please check your internet connection. It looks like you’re not connected to the internet. Please return to the app once you are back online.",
      )}
      title={t("text.no_network.title", "No internet connection")}
    >
      <ScreenStatusBar screen="AppError" />
    </NoticeScreen>
  );
}
