/*
 * Shows a modal with the restaurants that can deliver, and hands the chosen one to the delivery
 * store. Whether it is open is a flag in the delivery model, not local state, so `QuotedDetails`
 * can open it without a reference to it. A page that shows the link for changing the restaurant
 * must therefore also render this modal, or the link would have no visible effect.
 */
import { observer } from "mobx-react-lite";
import { inBackground } from "vornix/foundation/guards/in-background";
import { Button } from "vornix/ui/elements/button";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Modal } from "vornix/ui/overlay/modal";
import { ModalBody, ModalContent } from "vornix/ui/overlay/modal-parts";
import { useBrandName } from "vornix/widgets/brand/use-brand-name";
import { IconButton } from "vornix/widgets/small/icon-button";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { useDelivery } from "../view/use-delivery";

/**
 * Used both as the visible heading and as the dialog's accessible name, which keeps the two the
 * same.
 */
const title = "Choose Another Restaurant";

/** Lists the restaurants that deliver to the address, so that the guest can select another one. */
export const ChooseAnotherRestaurantModal = observer(function ChooseAnotherRestaurantModal() {
  const delivery = useDelivery();
  const { deliveryModel } = delivery;
  // The brand is read once and shown on each row; just the restaurant's name differs.
  const brand = useBrandName();
  // Both the modal's own closing and the close icon end here. The flag has to be cleared in the
  // model, since `isOpen` follows it.
  const close = () => {
    deliveryModel.isSelectRestaurantPopupOpen = false;
  };
  // The position in this list decides the separators: with three restaurants, rows 0 and 1 get a
  // bottom line and the last gets none. The restaurant number is the row's key, so it must be
  // unique in the list.
  const restaurants = deliveryModel.deliveryRestaurantsAvailable;
  // Selecting a restaurant starts the change in the background and doesn't call `close` here. The
  // modal stays up until the flag in the model becomes false.
  return (
    <Modal isOpen={deliveryModel.isSelectRestaurantPopupOpen} onClose={close}>
      <ModalContent accessibilityLabel={title}>
        <HStack alignItems="center" bg="background.100" pl={4}>
          <Text color="deliveryModalHeadingColor" flex={1} fontWeight={500} role="heading">
            {title}
          </Text>
          <TrackComp dataLinkInfo="choose restuarant message modal | close icon">
            <IconButton iconName="black-close-icon" iconSize={16} label="Close" onPress={close} />
          </TrackComp>
        </HStack>
        <ModalBody>
          {restaurants.map((restaurant, index) => (
            <HStack
              alignItems="center"
              borderBottomWidth={index < restaurants.length - 1 ? 1 : 0}
              borderColor="themeSectionSeparator"
              key={restaurant.restaurantNumber}
              py={3}
              space={3}
            >
              <VStack flex={1}>
                <Text color="deliveryModalBrandColor">{brand}</Text>
                <Text color="menuDetailsMobileHeaderText" noOfLines={2}>
                  {restaurant.restaurantName}
                </Text>
              </VStack>
              <Button
                _text={{ color: "white" }}
                accessibilityLabel={`Select ${restaurant.restaurantName}`}
                onPress={() => inBackground(delivery.changeDeliveryRestaurant(restaurant))}
              >
                Select
              </Button>
            </HStack>
          ))}
        </ModalBody>
      </ModalContent>
    </Modal>
  );
});
