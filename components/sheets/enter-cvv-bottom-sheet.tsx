import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import { Popover, PopoverBody, PopoverContent } from "vornix/ui/overlay/popover";
import { FloatingLabelInput } from "vornix/widgets/inputs/floating-label-input";
import { KeyboardHidingArea } from "vornix/widgets/inputs/keyboard-hiding-area";
import { extraTouchArea } from "vornix/widgets/layout/touch-area";
import { ActionSheetViewHeader } from "vornix/widgets/sheets/action-sheet-view-header";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { BottomSheetWrapper } from "./bottom-sheet-wrapper";

const cvvHint =
  "The CVV number is a 3 digit security code usually located on the back of your card.";

const Explanation = () => (
  <Popover
    placement="top left"
    trigger={(trigger) => (
      <Pressable
        accessibilityLabel={t("accessibility.popover.tooltip", "tooltip")}
        {...extraTouchArea(14)}
        {...trigger}
      >
        <BrandIcon height={16} iconName="add-card-cvv-right-icon" width={16} />
      </Pressable>
    )}
  >
    <PopoverContent bg="enterCVVTooltipBgColor" maxW="260px">
      <PopoverBody _text={{ color: "tooltipTextColor" }}>{cvvHint}</PopoverBody>
    </PopoverContent>
  </Popover>
);

/** Asks for the security code of a sample card. No screen opens this sheet yet. */
export function EnterCVVBottomSheet() {
  const navigation = useNavigation();
  const [code, setCode] = useState("");
  const isComplete = code.length === 3;
  const title = (
    <ActionSheetViewHeader
      iconName="overlay-header-close"
      onClose={navigation.goBack}
      textVariant="sheetTitle"
      titleText="Enter CVV"
    />
  );
  const content = (
    <KeyboardHidingArea p={5} space={5}>
      <Text color="enterCVVSubTitle">
        Enter CVV number for mastercard ending in 1234 to complete order
      </Text>
      <FloatingLabelInput
        borderBottomColor="themeSectionSeparator"
        contextMenuHidden
        InputRightElement={<Explanation />}
        isRequired
        keyboardType="number-pad"
        label="CVV"
        maxLength={3}
        onChangeText={setCode}
        placeholderTextColor="enterCVVPlaceholderText"
        returnKeyType="done"
        type="password"
        value={code}
        variant="underlined"
        width="50%"
      />
      <Button
        _text={{ color: "enterCVVConfirmButtonTextColor" }}
        bg={isComplete ? "secondary.300" : "enterCVVConfirmButtonDisabledColor"}
        isDisabled={!isComplete}
        onPress={navigation.goBack}
        radiusValue={8}
        variant="borderRadiusValue"
      >
        CONFIRM
      </Button>
    </KeyboardHidingArea>
  );
  return (
    <Box bg="enterCVVBottomSheetBackdropColor" flex={1}>
      <BottomSheetWrapper
        handleComponent={null}
        renderContent={content}
        respectContentHeight
        title={title}
      />
    </Box>
  );
}
