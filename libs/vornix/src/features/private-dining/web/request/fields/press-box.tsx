/*
 * Draws a button that looks like a form field, with an icon, the value or placeholder, and an
 * arrow. It only displays the open state; the parent changes that in `onPress` and renders the
 * list.
 */
import type { ReactNode, Ref } from "react";
import type { View } from "react-native";
import { Pressable, type PressableProps } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import { useFieldReading } from "vornix/ui/form/field-context";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

interface PressBoxProps extends Pick<PressableProps, "onLayout" | "onPress" | "variant"> {
  ref?: Ref<View>;
  title: string;
  /**
   * An empty value counts as none: the placeholder takes its place, in a fainter color, and also
   * in the spoken label.
   */
  value?: string;
  placeholder?: string;
  icon?: ReactNode;
  isOpen: boolean;
  errorMessage?: string;
}

/** A field that shows the chosen value. A press opens the options. */
export function PressBox(props: PressBoxProps) {
  // `press` holds the ref, the handlers and the variant. It is spread last, so a caller's variant
  // replaces the default one.
  const { title, value, placeholder = "", icon, isOpen, errorMessage, ...press } = props;
  return (
    <Pressable
      variant="pd_request_eventDetails_inputContainer"
      {...useFieldReading()}
      accessibilityLabel={`${title}, ${value || placeholder}`}
      aria-expanded={isOpen}
      aria-haspopup="dialog"
      direction="row"
      errorMessage={errorMessage}
      gap={3}
      isActive={isOpen}
      minH="52px"
      py={2}
      role="button"
      {...press}
    >
      {icon}
      <Text
        color={value ? "pdInputDataTextColor" : "role.faint"}
        flex={1}
        fontSize={16}
        noOfLines={1}
      >
        {value || placeholder}
      </Text>
      <BrandIcon alt="" height={16} iconName="drop-down-icon" width={16} />
    </Pressable>
  );
}
