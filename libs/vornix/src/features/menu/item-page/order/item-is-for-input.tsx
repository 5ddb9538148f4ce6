import { observer } from "mobx-react-lite";
import { useEffect, useRef, useState } from "react";
import { Keyboard, type TextInput } from "react-native";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import { Input } from "vornix/ui/form/input";
import { Modal } from "vornix/ui/overlay/modal";
import {
  ModalBody,
  ModalCloseButton,
  ModalContent,
  ModalHeader,
} from "vornix/ui/overlay/modal-parts";
import { KeyboardDoneBar } from "vornix/widgets/inputs/keyboard-done-bar";
import { type ItemPlace, useDetailModel } from "../place";

const barId = "itemIsForInput";
const longestName = 16;

/** An input for the name of the guest who gets the dish. */
export const ItemIsForInput = observer(function ItemIsForInput({
  orderType,
}: {
  orderType?: ItemPlace;
}) {
  const model = useDetailModel(orderType);
  const [isOpen, setIsOpen] = useState(false);
  const close = () => {
    Keyboard.dismiss();
    setIsOpen(false);
  };
  return (
    <>
      <Pressable
        alignItems="center"
        bg="itemIsForBG"
        direction="row"
        flexShrink={1}
        minHeight="48px"
        onPress={() => setIsOpen(true)}
        px={5}
        space={2}
      >
        <Text color="itemIsFor">This item is for</Text>
        <Text
          color={model.label ? "itemIsForName" : "role.faint"}
          flexShrink={1}
          noOfLines={1}
          underline
        >
          {model.label || "Name"}
        </Text>
      </Pressable>
      <Modal avoidKeyboard isOpen={isOpen} onClose={close}>
        <ModalContent>
          <ModalHeader>This item is for</ModalHeader>
          <ModalCloseButton />
          <ModalBody pb={6}>
            <NameField onDone={close} orderType={orderType} />
          </ModalBody>
        </ModalContent>
      </Modal>
    </>
  );
});

const NameField = observer(function NameField({
  orderType,
  onDone,
}: {
  orderType?: ItemPlace;
  onDone: () => void;
}) {
  const model = useDetailModel(orderType);
  const field = useRef<TextInput>(null);
  useEffect(() => {
    const opened = setTimeout(() => field.current?.focus(), 500);
    return () => clearTimeout(opened);
  }, []);
  return (
    <>
      <Input
        accessibilityLabel="This item is for"
        inputAccessoryViewID={barId}
        maxLength={longestName}
        onChangeText={(name) => {
          if (/^[A-Za-z ]*$/.test(name)) model.label = name;
        }}
        onSubmitEditing={onDone}
        placeholder="Name"
        ref={field}
        value={model.label}
        variant="underlined"
      />
      <KeyboardDoneBar id={barId} onDone={onDone} />
    </>
  );
});
