import { Button } from "../elements/button";
import { Text } from "../elements/text";
import { GalleryStage } from "./gallery-stage";
import { Modal } from "./modal";
import { ModalBody, ModalCloseButton, ModalContent, ModalFooter, ModalHeader } from "./modal-parts";

interface ExampleProps {
  title: string;
  text: string;
  action: string;
  size?: string;
}

function Example({ title, text, action, size }: ExampleProps) {
  return (
    <GalleryStage>
      <Text>The screen beneath.</Text>
      <Modal isOpen size={size}>
        <ModalContent>
          <ModalCloseButton />
          <ModalHeader>{title}</ModalHeader>
          <ModalBody>{text}</ModalBody>
          <ModalFooter>
            <Button>{action}</Button>
          </ModalFooter>
        </ModalContent>
      </Modal>
    </GalleryStage>
  );
}

const text = "Your table for 4 on Friday at 7:30 PM is given up. ";

export const Question = () => (
  <Example action="YES, CANCEL IT" text={text} title="Cancel this reservation?" />
);

export const MoreThanTheScreenHolds = () => (
  <Example action="OK" size="full" text={text.repeat(20)} title="Terms of the wine locker" />
);
