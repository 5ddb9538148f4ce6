import { Button } from "vornix/ui/elements/button";
import { Pressable } from "vornix/ui/elements/pressable";
import { Spinner } from "vornix/ui/elements/spinner";
import { Text } from "vornix/ui/elements/text";
import type { StyleRecord } from "vornix/ui/style/style-types";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

interface AddButtonProps extends StyleRecord {
  text?: string;
  isRound?: boolean;
  isLoading?: boolean;
  /** The dish's name, which screen readers read after the text. */
  dish?: string;
  onPress?: () => void;
  testID?: string;
}

/** A button with a text such as "ADD", or with a plus if `isRound` is set. */
export function AddButton(props: AddButtonProps) {
  const { text = "ADD", isRound, isLoading, dish = "", onPress, color = "white", ...look } = props;
  const label = `${text} ${dish}`.trim();
  if (isRound) {
    return (
      <Pressable
        accessibilityLabel={label}
        accessibilityRole="button"
        alignItems="center"
        alignSelf="flex-end"
        bg="circularAddBtn"
        boxSize={10}
        hitSlop={2}
        justifyContent="center"
        onPress={onPress}
        rounded="full"
        _hover={{ bg: "btnHoverColor" }}
        {...look}
      >
        {isLoading ? (
          <Spinner color="white" />
        ) : (
          <BrandIcon height={18} iconName="add-icon" width={18} />
        )}
      </Pressable>
    );
  }
  return (
    <Button
      accessibilityLabel={label}
      bg="menuItemAddButtonColor"
      height={{ base: 9, md: 10 }}
      hitSlop={4}
      onPress={onPress}
      px={2}
      py={0}
      variant="addBtnPadding"
      width="100%"
      _hover={{ bg: "btnHoverColor" }}
      {...look}
    >
      {isLoading ? (
        <Spinner color="white" />
      ) : (
        <Text addButtonText={text} color={color} maxWidth="100%" noOfLines={1} variant="addBtnText">
          {text}
        </Text>
      )}
    </Button>
  );
}
