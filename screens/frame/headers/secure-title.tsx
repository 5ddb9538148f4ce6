import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

interface SecureTitleProps {
  children: string;
  accessibilityLabel?: string;
}

/** Below this width, in points, the title has a smaller font. */
const narrow = 360;

/** The title of pages where guests pay. */
export const SecureTitle = observer(function SecureTitle(props: SecureTitleProps) {
  const { winWidth = narrow } = useStore();
  const isNarrow = winWidth < narrow;
  return (
    <HStack
      accessibilityLabel={props.accessibilityLabel}
      alignItems="center"
      space={isNarrow ? 0.5 : 1.5}
    >
      <BrandIcon height={20} iconName="mobile-secure-checkout" width={20} />
      <Text
        color="moreHeaderTitleTextColor"
        variant="CheckOutHeaderText"
        {...(isNarrow && { fontSize: 13 })}
      >
        {props.children}
      </Text>
    </HStack>
  );
});
