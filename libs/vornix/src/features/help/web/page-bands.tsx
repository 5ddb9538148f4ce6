import type { ReactNode } from "react";
import { hasText } from "vornix/foundation/texts";
import { KVBackgroundContainer } from "vornix/widgets/kv/kv-background-container";
import { KVText, type KVTextProps } from "vornix/widgets/kv/kv-text";

interface OptionalTextProps extends KVTextProps {
  i18nKey: string;
  Words: typeof KVText.Title;
}

/** A text that only some brands have. */
export const OptionalText = ({ Words, ...text }: OptionalTextProps) =>
  hasText(text.i18nKey) ? <Words {...text} /> : null;

interface HeadingBandProps {
  alt: string;
  title: string;
  titleKey: string;
  description: string;
  descriptionKey: string;
}

/** The head of a help page, on a picture. */
export const HeadingBand = (props: HeadingBandProps) => (
  <KVBackgroundContainer
    bgImage={{ mobile: "faqs-header-bg-mobile", desktop: "faqs-header-bg-desktop", alt: props.alt }}
    halign="center"
    px={5}
    py={{ base: 8, lg: 16 }}
  >
    <KVText.Heading1 i18nKey={props.titleKey} textAlign="center">
      {props.title}
    </KVText.Heading1>
    <OptionalText
      Words={KVText.TextLDark}
      i18nKey={props.descriptionKey}
      mt={{ base: 2, lg: 4 }}
      textAlign="center"
    >
      {props.description}
    </OptionalText>
  </KVBackgroundContainer>
);

/** Leads on at the foot of a help page. */
export const NextStepPanel = ({ alt, children }: { alt: string; children: ReactNode }) => (
  <KVBackgroundContainer
    bgImage={{ mobile: "faqs-bg-mobile", desktop: "faqs-bg-desktop", alt }}
    halign="center"
    px={5}
    py={{ base: 8, lg: 12 }}
  >
    {children}
  </KVBackgroundContainer>
);
