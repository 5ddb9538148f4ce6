/*
 * Provides the bands with background images that open and close the help pages, and a text that
 * can be left out. `HeadingBand` shows a title with an optional description, and `NextStepPanel` a
 * title with a button to another page. Callers give each text as a key plus default words. The
 * button's analytics name is made from the same key as its words.
 */
import type { ReactNode } from "react";
import { hasText } from "vornix/foundation/texts";
import { KVBackgroundContainer } from "vornix/widgets/kv/kv-background-container";
import { KVButton } from "vornix/widgets/kv/kv-button";
import { KVSpacer } from "vornix/widgets/kv/kv-spacer";
import { KVText, type KVTextProps } from "vornix/widgets/kv/kv-text";
import { ctaLinkInfo } from "./cta-link-info";

interface OptionalTextProps extends KVTextProps {
  i18nKey: string;
  /**
   * The text component to render with. The capital letter matters, because JSX treats a lower-case
   * tag as a built-in element.
   */
  Words: typeof KVText.Title;
}

/** Renders nothing if there is no text for the key. */
export const OptionalText = ({ Words, ...text }: OptionalTextProps) =>
  hasText(text.i18nKey) ? <Words {...text} /> : null;

interface HeadingBandProps {
  alt: string;
  title: string;
  titleKey: string;
  description: string;
  /**
   * Decides whether the description appears: `OptionalText` checks this key, so the default words
   * in `description` don't bring it up by themselves. The margin above belongs to the text and
   * goes with it.
   */
  descriptionKey: string;
}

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

interface NextStepPanelProps {
  alt: string;
  title: string;
  titleKey: string;
  button: string;
  buttonKey: string;
  /** The button's name in analytics if `buttonKey` has no text. */
  purpose: string;
  /**
   * Passed to the button as it is, without a lookup by key, so a brand's texts can't change the
   * target.
   */
  href: string;
  /** Rendered above the title. */
  children?: ReactNode;
}

/** The panel at the end of a help page, with a link to another page. */
export const NextStepPanel = (props: NextStepPanelProps) => (
  <KVBackgroundContainer
    bgImage={{ mobile: "faqs-bg-mobile", desktop: "faqs-bg-desktop", alt: props.alt }}
    halign="center"
    px={5}
    py={{ base: 8, lg: 12 }}
  >
    {props.children}
    <KVText.Title aria-level={2} i18nKey={props.titleKey} role="heading" textAlign="center">
      {props.title}
    </KVText.Title>
    <KVSpacer size="md" />
    <KVButton.Solid
      alignSelf="center"
      dataLinkInfo={ctaLinkInfo(props.buttonKey, props.purpose)}
      href={props.href}
      i18nKey={props.buttonKey}
      size="large"
    >
      {props.button}
    </KVButton.Solid>
  </KVBackgroundContainer>
);
