import type { IconName } from "vornix/assets/icon-names";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import type { VariantName } from "vornix/ui/style/style-types";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

interface FieldNameProps {
  label: string;
  isRequired?: boolean;
  variant: VariantName;
}

export const FieldName = ({ label, isRequired, variant }: FieldNameProps) => (
  <Text variant={variant}>
    {label}
    {isRequired && (
      <Text aria-hidden color="editProfileInfoAsteriskColor" fontSize="inherit">
        {" *"}
      </Text>
    )}
  </Text>
);

interface ProfileFieldProps {
  label: string;
  value?: string;
  isRequired?: boolean;
  icon?: IconName;
  /** Opens the form that changes the value. */
  onPress?: () => void;
}

/** A row of the profile: a field's name and value. */
export const ProfileField = ({ label, value, isRequired, icon, onPress }: ProfileFieldProps) => (
  <Pressable
    _pressed={{ opacity: 0.6 }}
    accessibilityLabel={[label, value].filter(Boolean).join(", ")}
    accessibilityRole={onPress ? "button" : "text"}
    borderBottomWidth={1}
    borderColor="themeSectionSeparator"
    disabled={!onPress}
    minH="48px"
    onPress={onPress}
    pb={2}
  >
    <VStack space={1}>
      <FieldName
        isRequired={isRequired}
        label={label}
        variant="myAccount_profileInfo_infoCard_info"
      />
      <HStack alignItems="center" justifyContent="space-between">
        <Text color="role.text" flexShrink={1} fontSize={16} lineHeight={6} noOfLines={1}>
          {value || " "}
        </Text>
        {icon && <BrandIcon alt="" height={20} iconName={icon} width={20} />}
      </HStack>
    </VStack>
  </Pressable>
);
