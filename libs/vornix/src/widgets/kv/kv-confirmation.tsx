/*
 * Lays a confirmation message over a background picture: a tick icon, a gap, then the caller's
 * children. The panel around them has a background of its own only from `md` up; below that, the
 * picture shows through.
 */
import type { ReactNode } from "react";
import { useIsNarrow } from "../hooks/use-is-narrow";
import { BrandIcon } from "../small/brand-icon";
import { DesignToken } from "./design-token";
import { KVBackgroundContainer } from "./kv-background-container";
import { KVContainer } from "./kv-container";
import { KVSpacer } from "./kv-spacer";

interface KVConfirmationProps {
  /** The prefix of the background pictures' names, before "-bg-mobile" and "-bg-desktop". */
  name: string;
  children: ReactNode;
}

/**
 * With the name "order", the pictures are "order-bg-mobile" and "order-bg-desktop", so both must
 * exist under the same prefix.
 */
export function KVConfirmation({ name, children }: KVConfirmationProps) {
  // Narrow windows start the content at the top; others centre it within the minimum height.
  const isNarrow = useIsNarrow();
  return (
    <KVBackgroundContainer
      bgImage={{
        mobile: `${name}-bg-mobile`,
        desktop: `${name}-bg-desktop`,
        alt: "confirmation background",
      }}
      color={DesignToken.color.DarkFill}
      halign="center"
      minH={{ base: 640, lg: 560 }}
      py={{ base: 8, md: 16 }}
      valign={isNarrow ? "top" : "center"}
    >
      <KVContainer
        bg={{ base: "transparent", md: "light.200" }}
        halign="center"
        maxW="100%"
        px={5}
        py={{ base: 0, md: 10 }}
        rounded="lg"
        width={DesignToken.width.cardLarge}
      >
        <BrandIcon alt="tick in circle" height={24} iconName="tick-in-circle" width={24} />
        <KVSpacer size="md" />
        {children}
      </KVContainer>
    </KVBackgroundContainer>
  );
}
