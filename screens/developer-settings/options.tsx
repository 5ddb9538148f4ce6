import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { storageKeys } from "vornix/core/persistence/storage-keys";
import type { PlatformUtil } from "vornix/core/platform-util";
import { useStore } from "vornix/core/use-store";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Switch } from "vornix/ui/form/switch";
import { forgetGuest } from "./forget-guest";
import { Option } from "./option";
import { SwitchEnvironment } from "./switch-environment";
import { testEncryption } from "./test-encryption";

interface OptionsProps {
  navigation: { navigate(route: string): void };
}

const sampleNotification = {
  title: "Test Title",
  body: "Test Body",
  badgeCount: 1,
  data: { key: "value" },
};

export const Options = observer(function Options({ navigation }: OptionsProps) {
  const { platformUtil, timeSinceStartup, menuList } = useStore();
  const showAlert = (title: string, message: string) =>
    platformUtil.showAlert(title, message, [{ text: "OK" }]);

  async function clearCache() {
    await platformUtil.clearLocalStorage();
    showAlert("Cache", "Cache Cleared.");
  }
  async function clearCredentials() {
    await forgetGuest(platformUtil);
    showAlert("Cookies", "All Cookies cleared.");
  }
  return (
    <ScrollView>
      <Option onPress={clearCache} title="Clear Cache" />
      <Option subtitle={usePushToken(platformUtil)} title="FCM Token" />
      <Option onPress={clearCredentials} title="Clear Saved Credentials" />
      <Option subtitle={`${timeSinceStartup / 1_000} seconds`} title="Time Since Startup" />
      <SwitchEnvironment />
      <Option
        onPress={() => void platformUtil.showLocalNotification(sampleNotification)}
        title="Show Local Notification"
      />
      <Option onPress={testEncryption} title="Test Enc" />
      <Option onPress={() => navigation.navigate("NetworkLogger")} title="Network Log" />
      <HStack alignItems="center" justifyContent="space-between" px={5} py={4}>
        <Text fontSize={16}>Bypass order status in geofencing</Text>
        <Switch
          accessibilityLabel="Bypass order status in geofencing"
          isChecked={Boolean(menuList?.byPassGeofenceOrderStatus)}
          onChange={(isOn) => {
            if (menuList) menuList.byPassGeofenceOrderStatus = isOn;
          }}
        />
      </HStack>
    </ScrollView>
  );
});

function usePushToken(platform: PlatformUtil) {
  const [token, setToken] = useState<string | null>(null);
  useEffect(() => {
    void platform.getFromLocalStorage(storageKeys.PUSH_NOTIFICATIONS_TOKEN).then(setToken);
  }, [platform]);
  return token;
}
