import type { ReactNode } from "react";
import { KVBackgroundContainer } from "vornix/widgets/kv/kv-background-container";
import { KVContainer } from "vornix/widgets/kv/kv-container";
import { KVSpacer } from "vornix/widgets/kv/kv-spacer";
import { BackgroundIconLayout } from "./background-icon-layout";

interface ContentSectionProps {
  /** How the background picture is fitted to the content. */
  bgSize: "cover" | "stretch";
  /** The space above and below the content. */
  space: "2xl" | "4xl";
  children: ReactNode;
}

const ground = { mobile: "live-music-bg-mobile", desktop: "live-music-bg", alt: "" };

/** The part of the page below the banner. */
export const ContentSection = ({ bgSize, space, children }: ContentSectionProps) => (
  <KVBackgroundContainer bg="secondary.100" bgImage={ground} bgSize={bgSize} width="100%">
    <BackgroundIconLayout />
    <KVSpacer size={space} />
    <KVContainer gap={{ base: "32px", lg: "40px" }} halign="center" px="32px" width="100%">
      {children}
    </KVContainer>
    <KVSpacer size={space} />
  </KVBackgroundContainer>
);
