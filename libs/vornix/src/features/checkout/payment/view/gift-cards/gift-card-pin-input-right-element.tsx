import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { extraTouchArea } from "vornix/widgets/layout/touch-area";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { PopoverWrapper } from "vornix/widgets/tooltips/popover-wrapper";

interface GiftCardPinInputRightElementProps {
  showPin: boolean;
  handleShowPin: () => void;
}

/** A button that shows the typed PIN, and one that explains the PIN. */
export const GiftCardPinInputRightElement = ({
  showPin,
  handleShowPin,
}: GiftCardPinInputRightElementProps) => (
  <HStack alignItems="center" space={4}>
    <Pressable
      accessibilityLabel={showPin ? "hide PIN" : "show PIN"}
      onPress={handleShowPin}
      {...extraTouchArea(8)}
    >
      <BrandIcon height={20} iconName={showPin ? "open-eye" : "close-eye"} width={20} />
    </Pressable>
    <PopoverWrapper
      placement="bottom right"
      popoverBackgroundColor="gcPinInfoTooltipBgColor"
      popoverContent={t(
        "text.paymentoptions.giftcard.gcPinTooltip",
        "Enter PIN located on your Gift Card. If your card does not have a PIN, you can submit without PIN value.",
      )}
      popoverTextColor="gcPinInfoTooltipTextColor"
      showArrow
      triggerElement={<BrandIcon height={20} iconName="info" width={20} />}
    />
  </HStack>
);
