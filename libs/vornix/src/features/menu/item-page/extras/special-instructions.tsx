import { observer } from "mobx-react-lite";
import { useRef, useState } from "react";
import type { TextInput } from "react-native";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Collapse } from "vornix/ui/elements/collapse";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { TextArea } from "vornix/ui/form/text-area";
import { KeyboardDoneBar } from "vornix/widgets/inputs/keyboard-done-bar";
import { ArrowIcon } from "vornix/widgets/small/arrow-icon";
import { type ItemPlace, useDetailModel } from "../place";

const barId = "specialInstruction";
/** Matches the characters that are removed from the instructions: all except ASCII. */
// biome-ignore lint/suspicious/noControlCharactersInRegex: the range covers all of ASCII
const unprintable = /[^\x00-\x7F]/g;

/** A collapsible input for instructions to the kitchen about a dish. */
export const SpecialInstructions = observer(function SpecialInstructions({
  type,
}: {
  type?: ItemPlace;
}) {
  const model = useDetailModel(type);
  const field = useRef<TextInput>(null);
  const [isFull, setIsFull] = useState(false);
  const { itemInstructionsMaxLength: most, specialInstructions } = model;
  // At first, the panel is open if it has a text.
  const [isOpen = specialInstructions !== "", setIsOpen] = useState<boolean>();
  const toggle = () => {
    setIsOpen(!isOpen);
    // The field mounts only when the panel expands.
    if (!isOpen) setTimeout(() => field.current?.focus());
  };
  return (
    <Box px={5} py={2}>
      <Pressable
        alignItems="center"
        aria-expanded={isOpen}
        direction="row"
        minHeight="44px"
        onPress={toggle}
        space={2}
      >
        <ArrowIcon
          direction={isOpen ? "up" : "down"}
          height={11}
          stroke="specialInstArrowColor"
          width={6}
        />
        <Text variant="addSplInstructionsText">Add Special Instructions</Text>
      </Pressable>
      <Collapse isOpen={isOpen}>
        <TextArea
          accessibilityLabel="Add Special Instructions"
          bg="specialInstInputBg"
          inputAccessoryViewID={barId}
          maxLength={most}
          minHeight={24}
          onBlur={() => setIsFull(false)}
          onChangeText={(text) => {
            setIsOpen(true);
            model.specialInstructions = text.replace(unprintable, "");
            setIsFull(model.specialInstructionsCharacterLength === most);
          }}
          placeholder={t("placeholder.item_special_inst", "")}
          ref={field}
          value={specialInstructions}
        />
        <HStack justifyContent="space-between" minHeight={7} space={3}>
          <Text accessibilityLiveRegion="polite" color="role.error" flex={1} fontSize="xs" py={1}>
            {isFull ? `Message exceeds character limit of ${most}!` : ""}
          </Text>
          {specialInstructions ? (
            <Text
              color="specialInstructions"
              fontSize="xs"
              onPress={() => field.current?.focus()}
              py={1}
            >
              {`${model.specialInstructionsCharacterLength} of ${most} characters`}
            </Text>
          ) : null}
        </HStack>
      </Collapse>
      <KeyboardDoneBar id={barId} />
    </Box>
  );
});
