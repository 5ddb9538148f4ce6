import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { Logger } from "vornix/foundation/logger";
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Modal } from "vornix/ui/overlay/modal";
import { ModalBody, ModalContent, ModalFooter, ModalHeader } from "vornix/ui/overlay/modal-parts";
import { PlatformImage } from "../media/platform-image";
import { IconButton } from "../small/icon-button";
import { countDishes, type UnavailableDish } from "./unavailable-items";

const title = "Item(s) not available";

/**
 * Lists the cart's dishes that aren't available. The guest can continue without these dishes, or
 * cancel.
 */
const LunchIssueModal = observer(function LunchIssueModal() {
  const { menuList } = useStore();
  const model = menuList?.unavailableItemsModel;
  const menu = menuList?.menuListModel?.menulistItems ?? [];
  const record = model?.unavailableProducts;

  /** Closes the modal without waiting for the store's work. */
  function leave(work: Promise<unknown> | undefined) {
    work?.catch((failure) => Logger.log(failure));
    model?.setDisplayUnavailableItemIssueModal(false);
    model?.setUnavailableProducts(null, null);
  }
  const cancel = () => leave(menuList?.handleUnavailableItemsModalCancelClick?.());
  const goOn = () =>
    leave(menuList?.handleUnavailableItemsModalCTAClick?.(record?.unAvailableItems ?? []));

  const isKnown = Boolean(record && menu.length);
  return (
    <Modal isOpen={isKnown && Boolean(model?.displayUnavailableItemIssueModal)} onClose={cancel}>
      <ModalContent bg="mobileAppAuthBg" radiusValue={12} variant="borderRadiusValue">
        <ModalHeader borderBottomWidth={1} borderColor="lunchIssueModalSeparator" pb={4}>
          {title}
        </ModalHeader>
        <IconButton
          iconName="close"
          iconSize={25}
          label="Close"
          onPress={cancel}
          position="absolute"
          right={1}
          top={1}
        />
        <ModalBody bg="lunchIssueModalBody" space={4}>
          <Text textAlign="center">{record?.errorMessage}</Text>
          {countDishes(model?.productsID ?? [], menu).map((dish) => (
            <DishRow key={dish.id} {...dish} />
          ))}
        </ModalBody>
        <ModalFooter bg="lunchIssueModalBody">
          <Button
            _text={{ color: "white", textTransform: "uppercase" }}
            bg="secondary.300"
            onPress={goOn}
            radiusValue={8}
            variant="borderRadiusValue"
          >
            Continue
          </Button>
        </ModalFooter>
      </ModalContent>
    </Modal>
  );
});

const DishRow = ({ name, imageUrl, quantity }: UnavailableDish) => (
  <HStack alignItems="center" space={3}>
    {imageUrl ? (
      <Box bg="role.section" overflow="hidden" radiusValue={4} variant="borderRadiusValue">
        <PlatformImage alt="" imageUri={imageUrl} style={{ height: 56, width: 56 }} />
      </Box>
    ) : null}
    <Box flexShrink={1} minW={0}>
      <Text>{name}</Text>
      <Text color="themeErrorTextColor" fontSize="xs">
        Not Available
      </Text>
      <Text color="themeGrey" fontSize="xs">{`quantity: ${quantity}`}</Text>
    </Box>
  </HStack>
);

export default LunchIssueModal;
