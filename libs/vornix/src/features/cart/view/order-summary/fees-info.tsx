import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Popover, PopoverContent } from "vornix/ui/overlay/popover";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

interface FeesInfoProps {
  tax: string;
  serviceFee: string;
}

/** An info button that shows the parts of "Taxes and Fees". */
export const FeesInfo = ({ tax, serviceFee }: FeesInfoProps) => (
  <Popover
    hasArrow
    trigger={(trigger) => (
      <Pressable accessibilityLabel="info" hitSlop={14} {...trigger}>
        <BrandIcon alt="info" height={16} iconName="info-circle" width={16} />
      </Pressable>
    )}
  >
    <PopoverContent bg="modalLightBg" p={3} space={1} width="200px">
      <Fee amount={tax} name={t("label.taxes", "Taxes")} />
      <Fee amount={serviceFee} name="Service Fees" />
    </PopoverContent>
  </Popover>
);

const Fee = ({ name, amount }: { name: string; amount: string }) => (
  <HStack justifyContent="space-between" space={3}>
    <Text color="role.body">{name}</Text>
    <Text color="role.body">{amount}</Text>
  </HStack>
);
