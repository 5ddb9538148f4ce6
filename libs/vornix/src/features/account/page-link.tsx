import { useStore } from "vornix/core/use-store";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text, type TextProps } from "vornix/ui/elements/text";

interface PageLinkProps extends Omit<TextProps, "children"> {
  text: string;
  address: () => string;
}

/** A link within a text. Its page opens outside the app, or in another tab of the browser. */
export function PageLink({ text, address, accessibilityLabel, ...style }: PageLinkProps) {
  const { platformUtil } = useStore();
  return (
    <Pressable
      _pressed={{ opacity: 0.6 }}
      accessibilityLabel={accessibilityLabel ?? text}
      accessibilityRole="link"
      hitSlop={12}
      onPress={() => platformUtil.openNewUrlTab(address())}
    >
      <Text {...style}>{text}</Text>
    </Pressable>
  );
}
