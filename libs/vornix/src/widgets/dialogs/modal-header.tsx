import { type ReactNode, use } from "react";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { HStack } from "vornix/ui/elements/stack";
import type { Color, KitProps } from "vornix/ui/style/style-types";

interface ModalHeaderProps {
  Title: ReactNode;
  /** Stands at the right edge: a cross, or a star. */
  BackIcon: ReactNode;
  /** Stands at the left edge: an arrow back. */
  LeftIcon?: ReactNode;
  bgColor?: Color;
  shadow?: KitProps["shadow"];
}

/** The title row of a screen that opens over another one. */
export function ModalHeader({ Title, BackIcon, LeftIcon, bgColor, shadow = 0 }: ModalHeaderProps) {
  const top = use(SafeAreaInsetsContext)?.top ?? 0;
  return (
    <HStack
      // An iPhone shows such a screen as a card beneath the status bar.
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
