import type { Text as NativeText } from "react-native";
import { inBackground } from "vornix/foundation/guards/in-background";
import { t } from "vornix/foundation/texts";
import { Button } from "vornix/ui/elements/button";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useFocusWhenShown } from "vornix/widgets/hooks/use-focus-when-shown";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import type { LineControlsProps } from "./line-controls";

interface RemoveConfirmationProps extends LineControlsProps {
  onCancel: () => void;
}

export function RemoveConfirmation(props: RemoveConfirmationProps) {
  const { id, cartItem, menuList, onCancel } = props;
  const question = useFocusWhenShown<NativeText>(true);
  return (
    <HStack alignItems="center" height="45px" space={2}>
      <Text color="themeTextColor" flex={1} ref={question}>
        Remove item?
      </Text>
      <TrackComp dataLinkInfo={`cart | cancel item ${id}`}>
        <Button {...small} borderColor="cartItemRemoveBgColor" onPress={onCancel} variant="outline">
          <Text variant="cartItemCancelText">{t("button.cartItem_cancelText")}</Text>
        </Button>
      </TrackComp>
      <TrackComp dataLinkInfo={`cart | delete item ${id}`}>
        <Button
          {...small}
          onPress={() => inBackground(menuList.deleteCartItem(cartItem))}
          variant="cartItemRemoveBtn"
        >
          <Text variant="cartItemRemoveText">{t("button.cartItem_removeText")}</Text>
        </Button>
      </TrackComp>
    </HStack>
  );
}

const small = { height: "36px", hitSlop: 6, px: 4, py: 0 };
