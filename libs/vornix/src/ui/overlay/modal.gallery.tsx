import { Button } from "../elements/button";
import { Text } from "../elements/text";
import { GalleryStage } from "./gallery-stage";
import { Modal } from "./modal";
import { ModalBody, ModalCloseButton, ModalContent, ModalFooter, ModalHeader } from "./modal-parts";

const long = "Your table for 4 on Friday at 7:30 PM is given up. ";

export function Dialog() {
  return (
    <GalleryStage>
      <Text>The screen beneath.</Text>
      <Modal isOpen>
        <ModalContent>
          <ModalCloseButton />
          <ModalHeader>Cancel this reservation?</ModalHeader>
          <ModalBody>
            <Text textAlign="center">{long}</Text>
          </ModalBody>
          <ModalFooter space={2}>
            <Button>YES, CANCEL IT</Button>
          </ModalFooter>
        </ModalContent>
      </Modal>
    </GalleryStage>
  );
}

export function MoreThanTheScreenHolds() {
  return (
    <GalleryStage>
      <Modal isOpen size="full">
        <ModalContent>
          <ModalHeader>Terms of the wine locker</ModalHeader>
          <ModalBody>
            <Text>{long.repeat(20)}</Text>
          </ModalBody>
          <ModalFooter>
            <Button>OK</Button>
          </ModalFooter>
        </ModalContent>
      </Modal>
    </GalleryStage>
  );
}
