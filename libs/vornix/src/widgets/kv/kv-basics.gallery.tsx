/*
 * Shows the basic widgets with sample content, grouped into stages for texts, buttons and layout.
 * The stages take no props and keep no state, so each can be rendered by itself. The text stage
 * derives its list from `KVText`, while the others name what they show.
 */
import { HStack, VStack } from "vornix/ui/elements/stack";
import { WebStage } from "../../../../../gallery/web-stage";
import { BrandIcon } from "../small/brand-icon";
import { DesignToken } from "./design-token";
import { KVBackgroundContainer } from "./kv-background-container";
import { KVButton } from "./kv-button";
import { KVCard } from "./kv-card";
import { KVContainer } from "./kv-container";
import { KVCTAWithIconAndText } from "./kv-cta-with-icon-and-text";
import { KVDivider } from "./kv-divider";
import { KVInfo } from "./kv-info";
import { KVPopoverTooltip } from "./kv-popover-tooltip";
import { KVSpacer } from "./kv-spacer";
import { KVText } from "./kv-text";

/**
 * The variants are properties of `KVText`, so its keys give their names. The pattern keeps the
 * keys that begin with a capital and would drop one such as `displayName`. The cast gives every
 * name the type of one known variant, so that `KVText[name]` is typed as a component; at run time
 * the list still holds all the matches. A variant added to `KVText` thus appears here without a
 * change.
 */
const names = Object.keys(KVText).filter((name) => /^[A-Z]/.test(name)) as "Title"[];

export const Texts = () => (
  <WebStage>
    <KVText>Plain text</KVText>
    {names.map((name) => {
      // JSX can't take `KVText[name]` as a tag, so the component first needs a variable, whose
      // capital marks it as a component.
      const Words = KVText[name];
      return <Words key={name}>{name}</Words>;
    })}
  </WebStage>
);

/**
 * Each preset fills one row: default, large, loading and disabled. `as const` keeps the names as
 * literal types, so a name that `KVButton` lacks fails to compile.
 */
export const Buttons = () => (
  <WebStage>
    <VStack alignItems="flex-start" space={3}>
      {(["Solid", "SolidWide", "Outline", "OutlineWide", "Link", "Ghost", "Unstyled"] as const).map(
        (name) => {
          const Button = KVButton[name];
          return (
            <HStack key={name} flexWrap="wrap" space={3}>
              <Button>{name}</Button>
              <Button size="large">{name}</Button>
              <Button isLoading>{name}</Button>
              <Button isDisabled>{name}</Button>
            </HStack>
          );
        },
      )}
      <KVButton.Solid href="/menu">A link</KVButton.Solid>
      <KVCTAWithIconAndText
        alt=""
        ctaName="Download Event Calendar"
        direction="horizontal"
        iconName="download-icon"
        onPress={() => {}}
        width={110}
      />
    </VStack>
  </WebStage>
);

/**
 * The first container stacks its content below `lg` and puts it in a row from there on. The
 * background gets two file names, although they are equal, because `KVBackgroundContainer` draws
 * no picture from just one.
 */
export const Layout = () => (
  <WebStage>
    <KVContainer direction={{ base: "vertical", lg: "horizontal" }} halign="right" padding="xs">
      <KVText.TextMDark>At the right</KVText.TextMDark>
      <KVSpacer orientation="vertical" />
      <KVPopoverTooltip
        bodyText={{ i18Key: "", defaultValue: "What stands beside it, in a few more words." }}
        title={{ i18Key: "", defaultValue: "Title" }}
      />
    </KVContainer>
    <KVDivider />
    <KVContainer.FormGrid>
      {["First", "Second", "Third"].map((name) => (
        <KVInfo key={name}>{name}</KVInfo>
      ))}
    </KVContainer.FormGrid>
    <KVDivider color={DesignToken.color.lineStroke} size={1} />
    <KVCard p={4}>
      <BrandIcon height={48} iconName="location-pin-eclub" width={48} />
      <KVCard.Body>
        <KVText.SubTitle>A card</KVText.SubTitle>
        <KVText.TextMLight>Its text</KVText.TextMLight>
      </KVCard.Body>
    </KVCard>
    <KVBackgroundContainer
      bgImage={{ mobile: "hero-image", desktop: "hero-image", alt: "" }}
      halign="center"
      height="160px"
      valign="center"
    >
      <KVText.Heading2 color="light.200">Over a picture</KVText.Heading2>
    </KVBackgroundContainer>
  </WebStage>
);
