/*
 * Renders parsed HTML nodes by recursion. Content has toFlow sort the nodes into lines and blocks;
 * Pieces draws a line and calls itself for nested inline elements, while Block draws a box and
 * calls Content for its children. Text styles are merged on the way down through the blocks, and
 * the settings object passes through unchanged.
 */
import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import type { StyleRecord } from "vornix/ui/style/style-types";
import { type Element, type Inline, toFlow } from "./html-flow";
import { HtmlImage } from "./html-image";
import { HtmlLink } from "./html-link";
import { ownStyle, splitStyle, tagLooks } from "./html-styles";

export type TagsStyles = Readonly<Record<string, StyleRecord | undefined>>;

interface HtmlSettings {
  tagsStyles: TagsStyles;
  contentWidth: number;
  /** The names of the brand's fonts. */
  fonts: readonly string[];
  openLink: (address: string) => void;
}

/**
 * Later sources win: defaults, then the caller's styles, then the element's own. An h1 is 24 by
 * default, 20 if tagsStyles says so, and 18 if its HTML also has "font-size: 18px". Undefined
 * entries are removed first, since they would overwrite the earlier sources.
 */
function styleOf(element: Element, { fonts, tagsStyles }: HtmlSettings): StyleRecord {
  const { name } = element;
  const own = Object.entries(ownStyle(element, fonts)).filter(([, value]) => value !== undefined);
  return { ...tagLooks[name], ...tagsStyles[name], ...Object.fromEntries(own) };
}

interface PiecesProps {
  line: Inline[];
  settings: HtmlSettings;
}

function Pieces({ line, settings }: PiecesProps) {
  return line.map((piece, index) => {
    if (typeof piece === "string") return piece;
    const { element, children } = piece;
    const key = `${element.name} ${index}`;
    const { contentWidth, openLink } = settings;
    // A picture counts as alone only if it is the sole piece at its own level. Text or a line
    // break beside it makes the line longer than one.
    if (element.name === "img")
      return (
        <HtmlImage key={key} element={element} isAlone={line.length === 1} widest={contentWidth} />
      );
    const words = (
      <Text key={key} {...styleOf(element, settings)}>
        <Pieces line={children} settings={settings} />
      </Text>
    );
    // HtmlLink gets href and target from the element's attributes. The words keep their own style,
    // so they look the same if the link is refused.
    if (element.name !== "a") return words;
    return (
      <HtmlLink key={key} {...element.attribs} openLink={openLink}>
        {words}
      </HtmlLink>
    );
  });
}

interface ContentProps {
  nodes: Element["children"];
  /** The inherited text styles. */
  textStyle: StyleRecord;
  settings: HtmlSettings;
}

export function Content({ nodes, textStyle, settings }: ContentProps) {
  return toFlow(nodes).map((part, index) => {
    const key = index;
    if ("line" in part)
      return (
        <Text key={key} {...textStyle}>
          <Pieces line={part.line} settings={settings} />
        </Text>
      );
    return (
      <Block
        key={key}
        element={part.element}
        isFirst={index === 0}
        textStyle={textStyle}
        settings={settings}
      />
    );
  });
}

interface BlockProps extends Omit<ContentProps, "nodes"> {
  element: Element;
  isFirst: boolean;
}

function Block({ element, isFirst, textStyle, settings }: BlockProps) {
  const own = splitStyle(styleOf(element, settings));
  // The block's own text styles override inherited ones and go on to its children. Box styles such
  // as margins stay out, or each nested block would repeat them.
  const inherited = { ...textStyle, ...own.textStyle };
  const content = <Content textStyle={inherited} nodes={element.children} settings={settings} />;
  // The first block has no top margin, unless the caller styles this element.
  const box = isFirst && !settings.tagsStyles[element.name] ? { ...own.box, mt: 0 } : own.box;
  if (element.name !== "li") return <Box {...box}>{content}</Box>;
  // The sign takes the item's text style. A bullet is hidden from screen readers, but a number
  // isn't, as it carries meaning.
  const sign = marker(element);
  return (
    <HStack space={2} {...box}>
      <Text {...inherited} aria-hidden={sign === point || undefined}>
        {sign}
      </Text>
      <Box flex={1}>{content}</Box>
    </HStack>
  );
}

const point = "•";

function marker(item: Element): string {
  const list = item.parent as Element | null;
  if (list?.name !== "ol") return point;
  // Only list items count, so white space between them doesn't shift the numbers: the second item
  // gets "2." even if a text node precedes it.
  const items = list.children.filter((child) => (child as Element).name === "li");
  return `${items.indexOf(item) + 1}.`;
}
