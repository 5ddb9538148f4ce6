import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { useStore } from "vornix/core/use-store";
import { getEnvProps } from "vornix/foundation/environment";
import { t } from "vornix/foundation/texts";
import { Button } from "vornix/ui/elements/button";
import { Center } from "vornix/ui/elements/center";
import { Text } from "vornix/ui/elements/text";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { BrandImage } from "vornix/widgets/brand/brand-image";
import { device } from "../../platform/current-phone";
import { fetchUpdate, UpdateDownload } from "./update-download";
import { useHiddenSplash } from "./use-hidden-splash";

/** Asks the guest to update the app. */
export const AppUpdateAvailable = observer(function AppUpdateAvailable() {
  const { common, platformUtil } = useStore();
  const { top, bottom } = useInsets();
  const { appAttributes, otaModel } = common;
  const [isDownloading, setDownloading] = useState(false);
  useHiddenSplash();

  useEffect(
    () => () => {
      if (!otaModel) return;
      otaModel.isForcedUpdateFromVersionMismatch = false;
      otaModel.isForcedUpdateFromCodePush = false;
    },
    [otaModel],
  );

  const isAndroid = platformUtil.getDeviceOS() === "android";
  const comesOverTheAir = otaModel?.isForcedUpdateFromCodePush;
  const message = comesOverTheAir
    ? otaModel?.codePushUpdateMessage || getEnvProps().APP_UPDATE_MESSAGE
    : appAttributes?.mobileApp?.[isAndroid ? "android" : "ios"]?.updateMessage;

  function download() {
    if (!otaModel) return;
    setDownloading(true);
    void fetchUpdate(otaModel, device);
  }
  function openStore() {
    const link = appAttributes?.configs[isAndroid ? "playStoreURL" : "appStoreURL"];
    if (link) void platformUtil.openLink(link);
  }
  return (
    <Center bg="mobileAppAuthBg" flex={1} pb={`${bottom}px`} pt={`${top}px`}>
      <Center alignSelf="stretch" bg="background.200" flex={1} px={8}>
        <BrandImage alt="" fileName="brand-circle" height="120px" width="120px" />
        <Text accessibilityRole="header" fontSize={22} fontWeight="700" mt={8} textAlign="center">
          {t("text.app_update.title", "New update is available")}
        </Text>
        {message ? (
          <Text mt={3} textAlign="center">
            {message}
          </Text>
        ) : null}
        <Button
          alignSelf="stretch"
          mt={8}
          onPress={comesOverTheAir ? download : openStore}
          variant="criticalModeOrderCTA"
        >
          {t("button.app_update.update", "Get the Latest Update").toUpperCase()}
        </Button>
      </Center>
      {otaModel && <UpdateDownload isOpen={isDownloading} model={otaModel} onRetry={download} />}
    </Center>
  );
});
