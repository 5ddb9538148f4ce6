/*
 * Wraps the shared select in a bordered field with an optional icon and a small caption. It is
 * controlled: the caller passes the value and stores the new one in `onChoose`. An empty option
 * list is handled here, so callers need no case for it.
 */
import type { IconName } from "vornix/assets/icon-names";
import type { BoxProps } from "vornix/ui/elements/create-box";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Select } from "vornix/ui/form/select";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

interface ChoiceFieldProps extends Pick<BoxProps, "flex"> {
  label: string;
  /** Shown above the selected option. */
  caption?: string;
  /**
   * The icon also moves the caption to the right, from 12px to 40px, so that the two don't
   * overlap.
   */
  iconName?: IconName;
  options: readonly { label: string; value: string }[];
  value: string;
  onChoose: (value: string) => void;
}

/**
 * This text serves as label, value and placeholder, so the select shows it as its selected option
 * when the list is empty.
 */
const none = "No Slots Available";
const noOptions = [{ label: none, value: none }];

/** A select field of the delivery pages. */
export function ChoiceField(props: ChoiceFieldProps) {
  // By default a field shares its row from the `md` width on; in narrower windows, where the
  // fields are stacked, no flex is set.
  const { label, caption, iconName, options, value, onChoose, flex = { md: 1 } } = props;
  const hasOptions = options.length > 0;
  return (
    <HStack
      alignItems="center"
      bg="white"
      borderColor="themeTextFieldBoundary"
      borderWidth={1}
      flex={flex}
      px={3}
      space={2}
    >
      {caption && (
        <Text
          aria-hidden
          color="noOfGuestsLabelColor"
          fontSize={11}
          left={iconName ? "40px" : "12px"}
          lineHeight={13}
          pointerEvents="none"
          position="absolute"
          top="3px"
        >
          {caption}
        </Text>
      )}
      {iconName && <BrandIcon alt="" height={20} iconName={iconName} width={20} />}
      <Select
        accessibilityLabel={label}
        flex={1}
        icon={<BrandIcon alt="" height={12} iconName="down-arrow" width={12} />}
        minH="48px"
        onChange={(chosen: string) => {
          // Without options, the select holds just the "No Slots Available" entry. Its value must
          // not reach the caller, which would store it as a real choice.
          if (hasOptions) onChoose(chosen);
        }}
        options={hasOptions ? [...options] : noOptions}
        pt={caption && "13px"}
        placeholder={hasOptions ? `Select ${label}` : none}
        value={hasOptions ? value : none}
        variant="unstyled"
      />
    </HStack>
  );
}
