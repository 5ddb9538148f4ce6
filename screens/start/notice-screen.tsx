import type { ReactNode } from "react";
import type { IconName } from "vornix/assets/icon-names";
import { Center } from "vornix/ui/elements/center";
import { Text } from "vornix/ui/elements/text";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { scaling } from "vornix/widgets/layout/scaling";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

interface NoticeScreenProps {
  iconName: IconName;
  title: string;
  text: string;
  /** Rendered below the text. */
  children?: ReactNode;
}

/** A message that fills the screen. */
export function NoticeScreen({ iconName, title, text, children }: NoticeScreenProps) {
  const { top, bottom } = useInsets();
  return (
    <Center bg="mobileAppAuthBg" flex={1} pb={`${bottom}px`} pt={`${top}px`} px={8}>
      <BrandIcon height={scaling.vs(102)} iconName={iconName} width={scaling.hs(116)} />
      <Text accessibilityRole="header" fontSize={24} fontWeight="700" mt={6} textAlign="center">
        {title}
      </Text>
      <Text mb={8} mt={3} textAlign="center">
        {text}
      </Text>
      {children}
    </Center>
  );
}
