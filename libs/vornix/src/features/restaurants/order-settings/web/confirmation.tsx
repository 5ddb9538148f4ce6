import { observer } from "mobx-react-lite";
import { useEffect, useRef } from "react";
import type { ScrollView as NativeScrollView } from "react-native";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { inBackground } from "vornix/foundation/guards/in-background";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { Spinner } from "vornix/ui/elements/spinner";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Modal } from "vornix/ui/overlay/modal";
import { ModalCloseButton, ModalContent } from "vornix/ui/overlay/modal-parts";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { Map as StaticMap } from "vornix/widgets/media/map";
import { useMapSettings } from "vornix/widgets/media/use-map-settings";
import { WebGradient } from "vornix/widgets/media/web-gradient";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { DateAndTimePickSection } from "./date-and-time-pick-section";

const heading = "Confirm Pickup Details";

/** Asks the guest to confirm the restaurant and the time before a dish is added. */
export const Confirmation = observer(function Confirmation() {
  const { orderSettingsModel: settings } = useMenuList();
  const isNarrow = useIsNarrow();
  return (
    <Modal
      backdropColor="rgba(0, 0, 0, 0.7)"
      isOpen={settings.showOrderSettingsConfirmationModal}
      // In narrow windows, cancels the space above and below dialogs.
      my={isNarrow ? -4 : 0}
      onClose={() => {
        settings.showOrderSettingsConfirmationModal = false;
      }}
    >
      <ModalContent
        accessibilityLabel={heading}
        bg="modalLightBg"
        height={isNarrow ? "100%" : undefined}
        maxWidth="100%"
        rounded={isNarrow ? 0 : undefined}
        width={{ base: "100%", md: "375px" }}
      >
        <Box bg="modalDarkBg" justifyContent="center" minHeight="56px" px="48px" py={2}>
          <Text role="heading" textAlign="center" variant="confirmPickupDetailsHeaderText">
            {heading}
          </Text>
          <ModalCloseButton />
        </Box>
        <Details />
        <ConfirmAndAdd />
      </ModalContent>
    </Modal>
  );
});

/** Opens scrolled to its end, where the time is chosen. */
function Details() {
  const scroll = useRef<NativeScrollView>(null);
  useEffect(() => {
    const drawn = setTimeout(() => scroll.current?.scrollToEnd({ animated: false }));
    return () => clearTimeout(drawn);
  }, []);
  return (
    <ScrollView flexShrink={1} ref={scroll}>
      <RestaurantMap />
      <SectionHeading title="PICKUP FROM" />
      <PickupRestaurant />
      <SectionHeading title="PICKUP DATE AND TIME" />
      <DateAndTimePickSection />
      <Text color="capacityInfoText" fontSize="xs" pb={4} px={4}>
        {t("text.capacity_text_pickup_times")}
      </Text>
    </ScrollView>
  );
}

const RestaurantMap = observer(() => {
  const { currentRestaurant } = useMenuList().orderSettingsModel;
  const settings = useMapSettings();
  const { latitude, longitude } = currentRestaurant?.contactDetail?.address?.coordinates ?? {};
  return (
    <StaticMap
      {...settings}
      latitude={Number(latitude) || undefined}
      longitude={Number(longitude) || undefined}
      mapMarkerColor={settings.mapMarkerColor || "4b0443"}
      zoom={13}
    />
  );
});

const SectionHeading = observer(({ title }: { title: string }) => (
  <Box bg="confirmationModalOptionBg" justifyContent="center" minHeight="40px" px={4}>
    {useMenuList().menuListModel.categoryGradientBg && (
      <Box bottom={0} left={0} position="absolute" right={0} top={0}>
        <WebGradient
          angle="to top"
          endColor="#02aaa2"
          height={40}
          opacity="10.67%"
          startColor="#00a8ff"
        />
      </Box>
    )}
    <Text role="heading" variant="confirmPickupDetailsText">
      {title}
    </Text>
  </Box>
));

const PickupRestaurant = observer(() => {
  const { user } = useStore();
  const menuList = useMenuList();
  const { orderSettingsModel: settings } = menuList;
  const { restaurantName, address } = settings.currentRestaurant ?? {};
  const change = () => {
    user.analyticsModel?.dispatchUserChangeLocationEvent();
    settings.setFilterTogo(true);
    inBackground(menuList.onLocationConfirmChange());
  };
  return (
    <HStack alignItems="center" p={4} space={3}>
      <VStack flex={1}>
        <Text variant="confirmPickupDetailsRestaurant">{restaurantName}</Text>
        <Text color="addressTextColor">
          {[address?.address1, address?.address2].filter(Boolean).join(" ")}
        </Text>
        <Text color="addressTextColor">
          {`${address?.city ?? ""}, ${address?.state ?? ""} ${String(address?.zipCode ?? "").slice(0, 5)}`}
        </Text>
      </VStack>
      <TrackComp dataLinkInfo="confirmation | change">
        <Button
          borderColor="confirmPickupDetailsChangeBtnBorder"
          borderWidth={1}
          minHeight="44px"
          onPress={change}
          px={3}
          variant="unstyled"
        >
          <Text variant="confirmPickupDetailsChangeBtnText">CHANGE</Text>
        </Button>
      </TrackComp>
    </HStack>
  );
});

const ConfirmAndAdd = observer(() => {
  const menuList = useMenuList();
  const { confirmTimeLocationLoader: isBusy } = menuList.orderSettingsModel;
  const label = "Confirm and add to cart";
  return (
    <Box p={4}>
      <TrackComp dataLinkInfo="confirmation | confirm and add to cart">
        <Button
          accessibilityLabel={label}
          aria-busy={isBusy}
          isDisabled={!menuList.timeModel.isSelectedTimeSlotValid}
          onPress={() => {
            if (!isBusy) inBackground(menuList.onLocationTimeConfirm());
          }}
          variant="confirmAndAddToCartButton"
        >
          {isBusy ? (
            <Spinner color="white" size="sm" />
          ) : (
            <Text variant="confirmAndAddToCart">{label}</Text>
          )}
        </Button>
      </TrackComp>
    </Box>
  );
});
