import { ScrollView, useWindowDimensions } from "react-native";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import { Glyph } from "vornix/ui/overlay/glyph";
import { ItemList } from "vornix/ui/overlay/item-list";
import { Modal } from "vornix/ui/overlay/modal";
import { ModalContent } from "vornix/ui/overlay/modal-parts";
import type { WheelProps } from "./wheel";

const rowHeight = 52;

interface ValueDialogProps extends WheelProps {
  isOpen: boolean;
  onClose: () => void;
}

export function ValueDialog(props: ValueDialogProps) {
  const { items, value, onChange, isOpen, onClose, accessibilityLabel } = props;
  const { height } = useWindowDimensions();
  const chosen = items.findIndex((item) => item.value === value);
  return (
    <Modal isOpen={isOpen} onClose={onClose}>
      <ModalContent
        accessibilityLabel={accessibilityLabel}
        maxH={`${Math.round(height * 0.7)}px`}
        radiusValue={12}
        variant="borderRadiusValue"
      >
        <ScrollView contentOffset={{ x: 0, y: Math.max(chosen - 3, 0) * rowHeight }}>
          <ItemList itemRole="radio" role="radiogroup" takesFocus>
            {items.map((item, index) => (
              <Pressable
                key={item.value}
                _pressed={{ bg: "role.section" }}
                accessibilityRole="radio"
                alignItems="center"
                aria-checked={index === chosen}
                direction="row"
                justifyContent="space-between"
                minH={`${rowHeight}px`}
                onPress={() => onChange(item.value)}
                px={6}
                py={2}
              >
                <Text color="role.text" flexShrink={1} fontSize={16}>
                  {item.label}
                </Text>
                {index === chosen && <Glyph boxSize="20px" color="role.accent" name="check" />}
              </Pressable>
            ))}
          </ItemList>
        </ScrollView>
      </ModalContent>
    </Modal>
  );
}
