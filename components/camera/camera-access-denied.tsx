import { useStore } from "vornix/core/use-store";
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { Pressable } from "vornix/ui/elements/pressable";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { OrDivider } from "vornix/widgets/small/or-divider";

export interface ScannerNavigation {
  goBack(): void;
}

export function CameraAccessDenied({ navigation }: { navigation: ScannerNavigation }) {
  const { platformUtil } = useStore();
  function openSettings() {
    platformUtil.redirectToURL("settings");
    navigation.goBack();
  }
  return (
    <ScrollView
      bg="mobilePayCheckBackground"
      contentContainerStyle={{ alignItems: "center", paddingHorizontal: 20, paddingVertical: 40 }}
      flex={1}
    >
      <BrandIcon height={75} iconName="mpay-camera" width={94} />
      <Text mt={6} role="heading" textAlign="center" variant="noCheckHeaderText">
        Enable Camera
      </Text>
      <Text mt={2} textAlign="center" variant="camAccessText">
        In order to scan the QR code, the app requires permission to access the camera.
      </Text>
      <Button alignSelf="stretch" onPress={openSettings} variant="camAccessBtn">
        Grant Access
      </Button>
      <Box alignSelf="stretch">
        <OrDivider />
      </Box>
      <Pressable onPress={() => navigation.goBack()} p={3.5}>
        <Text textAlign="center" variant="camAccessLinkText">
          Pay using pay code on the check
        </Text>
      </Pressable>
    </ScrollView>
  );
}
