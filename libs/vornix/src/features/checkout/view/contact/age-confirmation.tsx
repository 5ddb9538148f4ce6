import { observer } from "mobx-react-lite";
import { useCheckout } from "vornix/features/checkout/use-checkout";
import { t } from "vornix/foundation/texts";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Checkbox } from "vornix/ui/form/checkbox";
import { useScrollTarget } from "vornix/widgets/scrollers/scroll-targets";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

/** The checkbox that confirms the guest's age. Shown only for orders with alcohol. */
export const AgeConfirmation = observer(function AgeConfirmation({
  showsError,
}: {
  showsError: boolean;
}) {
  const { ageConfirmModel: age } = useCheckout();
  const place = useScrollTarget("ageConfirmation");
  if (!age.isOrderContainAlcoholItem) return null;
  return (
    <VStack ref={place} space={3}>
      <Checkbox
        _text={{ color: "role.body", fontSize: 14, fontWeight: 300, lineHeight: 20 }}
        alignItems="flex-start"
        isChecked={age.isAgeConfirmed}
        onChange={(isConfirmed) => {
          age.isAgeConfirmed = isConfirmed;
        }}
      >
        {t("text.alcohol_disclaiimer")}
      </Checkbox>
      {showsError && !age.isValid && (
        <HStack
          accessibilityLiveRegion="polite"
          alignItems="center"
          bg="themeErrorColor"
          px={3}
          py={2.5}
          radiusValue={6}
          space={2}
          variant="borderRadiusValue"
        >
          <BrandIcon height={18} iconName="circle-warning" width={18} />
          <Text color="role.error" flexShrink={1} fontSize={14} lineHeight={20}>
            Please certify your age
          </Text>
        </HStack>
      )}
    </VStack>
  );
});
