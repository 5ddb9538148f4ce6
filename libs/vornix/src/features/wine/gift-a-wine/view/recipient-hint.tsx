import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useBrandName } from "vornix/widgets/brand/use-brand-name";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { PopoverWrapper } from "vornix/widgets/tooltips/popover-wrapper";

interface RecipientHintProps {
  text: string;
  /** The popover's text before the restaurant's name. `hint` is the text after it. */
  start: string;
  hint: string;
}

/** A heading with a popover that explains it. */
export const RecipientHint = observer(({ text, start, hint }: RecipientHintProps) => {
  const { restaurantName } = useStore().menuList?.orderSettingsModel.currentRestaurant ?? {};
  const place = `${useBrandName()} - ${restaurantName}`;
  return (
    <HStack alignItems="center" space={2}>
      <Text color="role.body" fontSize={15}>
        {text}
      </Text>
      <PopoverWrapper
        placement="bottom"
        popoverContent={`${start} ${place}, ${hint}`}
        popoverTextColor="giftAWineAddRecipientToolTipTextColor"
        showArrow
        triggerElement={<BrandIcon alt="" height={18} iconName="info-brand-color" width={18} />}
      />
    </HStack>
  );
});
