import { use } from "react";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { Glyph } from "vornix/ui/overlay/glyph";
import { KitContext } from "vornix/ui/style/kit-context";

/** Keeps the field focused while the button is pressed. */
const keepFocus = {
  onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault(),
};

/** Imitates the clear button of iOS text fields in the preview. */
export function ClearButton({ onPress }: { onPress: () => void }) {
  if (use(KitContext).setting.platform !== "ios") return null;
  return (
    <Pressable
      accessibilityLabel="Clear text"
      hitSlop={12}
      mx={1}
      onPress={onPress}
      tabIndex={-1}
      {...keepFocus}
    >
      <Box
        alignItems="center"
        bg="role.faint"
        boxSize="16px"
        justifyContent="center"
        rounded="full"
      >
        <Glyph boxSize="12px" color="#FFFFFF" name="close" />
      </Box>
    </Pressable>
  );
}
