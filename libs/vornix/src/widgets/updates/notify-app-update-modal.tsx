import { useState } from "react";
import type { Root } from "vornix/core/root";
import { useStore } from "vornix/core/use-store";
import { getEnvProps } from "vornix/foundation/environment";
import { Button } from "vornix/ui/elements/button";
import { Text } from "vornix/ui/elements/text";
import { Modal } from "vornix/ui/overlay/modal";
import { ModalBody, ModalContent, ModalFooter } from "vornix/ui/overlay/modal-parts";
import { BrandImage } from "../brand/brand-image";

/** Returns the update settings and the app store's address for this phone's system. */
function findOffer({ common, platformUtil }: Root) {
  const { mobileApp, configs } = common.appAttributes ?? {};
  const { APP_STORE_URL, PLAY_STORE_URL } = getEnvProps();
  return platformUtil.platformDetails().os === "iOS"
    ? { ...mobileApp?.ios, store: configs?.appStoreURL || APP_STORE_URL }
    : { ...mobileApp?.android, store: configs?.playStoreURL || PLAY_STORE_URL };
}

/** Offers an update if the services list this version of the app. */
export function NotifyAppUpdateModal() {
  const store = useStore();
  const { notifyVersions, updateMessage, store: storeLink } = findOffer(store);
  const [isOpen, setIsOpen] = useState(
    () => notifyVersions?.split(",").includes(store.applicationVersion) ?? false,
  );

  function update() {
    if (storeLink) store.platformUtil.openLink(storeLink);
    setIsOpen(false);
  }
  return (
    <Modal isOpen={isOpen}>
      <ModalContent
        accessibilityLabel="New update is available"
        bg="mobileAppAuthBg"
        radiusValue={16}
        variant="borderRadiusValue"
      >
        <ModalBody alignItems="center" pb={4} pt={6} px={6}>
          <BrandImage fileName="brand-circle" height="120px" resizeMode="contain" width="120px" />
          <Text
            color="mobileCriticalModeHeding"
            fontSize={20}
            mt={4}
            role="heading"
            textAlign="center"
          >
            New update is available
          </Text>
          {updateMessage ? (
            <Text color="mobileCriticalModeText" mt={3} textAlign="center">
              {updateMessage}
            </Text>
          ) : null}
        </ModalBody>
        <ModalFooter pb={4} px={6} space={1}>
          <Button _text={{ color: "white", textTransform: "uppercase" }} onPress={update}>
            Get the latest version
          </Button>
          <Button
            _text={{ color: "themeGrey", textTransform: "uppercase" }}
            onPress={() => setIsOpen(false)}
            variant="ghost"
          >
            Not now
          </Button>
        </ModalFooter>
      </ModalContent>
    </Modal>
  );
}
