import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Modal } from "vornix/ui/overlay/modal";
import { ModalContent } from "vornix/ui/overlay/modal-parts";
import { BrandImage } from "vornix/widgets/brand/brand-image";
import { getTextFromHtml } from "vornix/widgets/layout/text-from-html";
import { HtmlComp } from "vornix/widgets/media/html-comp";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { IconButton } from "vornix/widgets/small/icon-button";
import { TrackComp } from "vornix/widgets/tracking/track-comp";

interface PickupDeliveryMessageModalProps {
  isOpen: boolean;
  onClose: () => void;
}

const introduction =
  "Enjoy convenient Lotside <b>PICKUP</b><br> or <b>DELIVERY</b> straight to your door.";

/** Offers delivery, and lets the guest choose the order type. */
export const PickupDeliveryMessageModal = observer(function PickupDeliveryMessageModal(
  props: PickupDeliveryMessageModalProps,
) {
  const { isOpen, onClose } = props;
  const { platformUtil, user } = useStore();
  const { isApp, orderSettingsModel, orderTypeSelectionOptInModel } = useMenuList();
  const { currentRestaurant, isCateringDeliveryAvailable } = orderSettingsModel;
  const { restaurantNumber = "default", features } = currentRestaurant ?? {};

  const choose = (choice: "pickup" | "delivery" | "catering", route?: string) => {
    orderTypeSelectionOptInModel.setKeyValueOrderTypeOptInMap(restaurantNumber, true);
    if (isApp) user.analyticsModel.dispatchDeliveryModalSelection(choice);
    if (route) platformUtil.navigateToRoute(route);
    else onClose();
  };
  const title = t("togo.deliveryMessageModal.title", "Now Offering Delivery!");
  return (
    <Modal backdropColor="gcBalanceRefreshBackdropColor" isOpen={isOpen} onClose={onClose}>
      <ModalContent
        accessibilityLabel={getTextFromHtml({ htmlContent: title })}
        bg="modalLightBg"
        maxWidth={{ base: "314px", md: "420px" }}
      >
        <HStack alignItems="center" bg="emptyCartHeaderBgColor" minHeight="56px" pl="44px">
          <Box flex={1}>
            <HtmlComp baseStyle={titleStyle} innerHtml={title} />
          </Box>
          <TrackComp dataLinkInfo="togo delivery modal | close icon">
            <IconButton iconName="close" iconSize={20} label="Close" onPress={() => onClose()} />
          </TrackComp>
        </HStack>
        <Box px={5} py={5} space={4}>
          <Text fontSize={16} fontWeight={600} textAlign="center">
            {t("togo.deliveryMessageModal.header", "Choose your Order Type")}
          </Text>
          <HtmlComp
            baseStyle={{ textAlign: "center" }}
            innerHtml={t("togo.deliveryMessageModal.text", introduction)}
          />
          <HStack space={3}>
            <Tile
              label={t("togo.deliveryMessageModal.pickup_button.text", "Pickup")}
              onPress={() => choose("pickup")}
              picture={
                <BrandImage
                  alt=""
                  fileName="togo-delivery-modal-pickup"
                  height="50px"
                  resizeMode="contain"
                  width="60px"
                />
              }
              trackedAs="togo delivery modal|pickup cta"
            />
            <Tile
              label={t("togo.deliveryMessageModal.delivery_button.text", "Delivery")}
              onPress={() => choose("delivery", "/delivery/togo-delivery-address")}
              picture={
                <BrandIcon alt="" height={50} iconName="togo-delivery-modal-delivery" width={60} />
              }
              trackedAs="togo delivery modal|delivery cta"
            />
          </HStack>
          {!isApp && isCateringDeliveryAvailable && features?.cateringDeliveryEnabled && (
            <CateringLink
              onPress={() => choose("catering", "/delivery/catering-delivery-address")}
            />
          )}
        </Box>
      </ModalContent>
    </Modal>
  );
});

const titleStyle = { fontSize: 18, fontWeight: 600, textAlign: "center" } as const;

const CateringLink = ({ onPress }: { onPress: () => void }) => (
  <>
    <HStack alignItems="center" space={3}>
      <Divider bg="togoDeliveryModalBorderColor" flex={1} />
      <Text>Or</Text>
      <Divider bg="togoDeliveryModalBorderColor" flex={1} />
    </HStack>
    <TrackComp dataLinkInfo="togo delivery modal|catering cta">
      <Pressable alignSelf="center" hitSlop={12} onPress={onPress}>
        <Text color="deliveryModalNameColor" underline>
          START A CATERING ORDER
        </Text>
      </Pressable>
    </TrackComp>
  </>
);

interface TileProps {
  label: string;
  picture: ReactNode;
  onPress: () => void;
  trackedAs: string;
}

const Tile = ({ label, picture, onPress, trackedAs }: TileProps) => (
  <TrackComp dataLinkInfo={trackedAs}>
    <Pressable
      accessibilityLabel={label}
      accessibilityRole="button"
      alignItems="center"
      bg="role.card"
      borderColor="togoDeliveryModalBorderColor"
      borderWidth={1}
      flex={1}
      onPress={onPress}
      py={4}
      radiusValue={12}
      space={3}
      variant="borderRadiusValue"
    >
      {picture}
      <HStack alignItems="center" space={1}>
        <Text fontSize={16} fontWeight={600}>
          {label}
        </Text>
        <BrandIcon alt="" height={17} iconName="togo-delivery-modal-arrow" width={16} />
      </HStack>
    </Pressable>
  </TrackComp>
);
