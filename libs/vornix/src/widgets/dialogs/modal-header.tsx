import { type ReactNode, use } from "react";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { HStack } from "vornix/ui/elements/stack";
import type { Color, KitProps } from "vornix/ui/style/style-types";

interface ModalHeaderProps {
  Title: ReactNode;
  /** Shown on the right. */
  BackIcon: ReactNode;
  /** Shown on the left. */
  LeftIcon?: ReactNode;
  bgColor?: Color;
  shadow?: KitProps["shadow"];
}

export function ModalHeader({ Title, BackIcon, LeftIcon, bgColor, shadow = 0 }: ModalHeaderProps) {
  const top = use(SafeAreaInsetsContext)?.top ?? 0;
  return (
    <HStack
      // On iOS, the screen is a card below the status bar.
      _android={{ mt: `${top}px` }}
      alignItems="center"
      bg={bgColor}
      justifyContent="center"
      shadow={shadow}
    >
      {LeftIcon}
      {Title}
      {BackIcon}
    </HStack>
  );
}
