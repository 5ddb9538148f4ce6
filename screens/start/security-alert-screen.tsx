import { hideAsync } from "expo-splash-screen";
import { useEffect } from "react";
import { InteractionManager, StatusBar } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import ApiServices from "vornix/api/api-services";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { Button } from "vornix/ui/elements/button";
import { Center } from "vornix/ui/elements/center";
import { Text } from "vornix/ui/elements/text";
import { scaling } from "vornix/widgets/layout/scaling";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { getStatusBarProps } from "../../platform/status-bar";

/**
 * Stands in the app's place while someone else answers for the group's services. The brand's web
 * site stays open to the guest: the browser makes its own checks.
 */
export function SecurityAlertScreen() {
  const { platformUtil } = useStore();
  const { top, bottom } = useSafeAreaInsets();
  const { barStyle, backgroundColor, setTranslucent } = getStatusBarProps("AppError");

  useEffect(() => {
    const settled = InteractionManager.runAfterInteractions(() => hideAsync());
    return () => settled.cancel();
  }, []);

  return (
    <Center flex={1} bg="mobileAppAuthBg" px={8} pt={`${top}px`} pb={`${bottom}px`}>
      {barStyle.style && (
        <StatusBar
          animated={barStyle.animated}
          backgroundColor={backgroundColor}
          barStyle={barStyle.style}
          translucent={setTranslucent}
        />
      )}
      <BrandIcon
        iconName="exclamation-with-theme-border"
        width={scaling.hs(116)}
        height={scaling.vs(102)}
      />
      <Text fontSize={24} fontWeight="700" mt={6} textAlign="center" accessibilityRole="header">
        {t("text.security_alert.title", "Security Alert")}
      </Text>
      <Text mt={3} mb={8} textAlign="center">
        {t(
          "text.security_alert.body",
          "We can't make sure that this connection is safe, so we have paused the app to protect your details. Please try another network, or order on our website.",
        )}
      </Text>
      <Button
        alignSelf="stretch"
        variant="criticalModeOrderCTA"
        onPress={() => platformUtil.redirectToURL(ApiServices.Config.getDefaultAPIPrefix())}
      >
        {t("button.security_alert.order_from_website", "Order From Website")}
      </Button>
    </Center>
  );
}
