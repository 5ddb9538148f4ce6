import type { ReactNode } from "react";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";

interface OptionProps {
  title: string;
  subtitle?: ReactNode;
  onPress?: () => void;
}

/** A row of the developer settings. */
export const Option = ({ title, subtitle, onPress }: OptionProps) => (
  <Pressable
    accessibilityRole={onPress && "button"}
    borderBottomWidth={1}
    borderColor="dividerBackgroundColor"
    onPress={onPress}
    px={5}
    py={4}
  >
    <Text fontSize={16}>{title}</Text>
    {subtitle ? (
      <Text color="themeGrey" mt={1} selectable>
        {subtitle}
      </Text>
    ) : null}
  </Pressable>
);
