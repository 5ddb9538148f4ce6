/*
 * Parses an HTML string into a node tree and hands it to Content, which turns the nodes into the
 * kit's boxes and texts. The base style is split first: its text part goes down with the nodes so
 * that nested blocks inherit it, and the rest styles the outer box. Picture width, brand fonts,
 * element styles and link opening travel beside it as one settings object.
 */
import { parseDocument } from "htmlparser2";
import { observer } from "mobx-react-lite";
import { useMemo } from "react";
import { useStore } from "vornix/core/use-store";
import { withoutNulls } from "vornix/foundation/lists";
import { Box } from "vornix/ui/elements/box";
import type { StyleRecord } from "vornix/ui/style/style-types";
import { useToken } from "vornix/ui/style/use-token";
import { splitStyle } from "./html/html-styles";
import { Content, type TagsStyles } from "./html/html-view";

interface HtmlCompProps {
  innerHtml: string;
  /** The maximum width of pictures. */
  contentWidth?: number;
  /** Styles for the whole text. */
  baseStyle?: StyleRecord;
  /** Styles by element name: `{ p: { color: "themeGrey" } }`. */
  tagsStyles?: TagsStyles;
}

const noStyles = {};

/** Renders HTML with the kit's elements. */
export const HtmlComp = observer(function HtmlComp(props: HtmlCompProps) {
  const { innerHtml, baseStyle = noStyles, tagsStyles = noStyles } = props;
  const { platformUtil, winWidth = 0 } = useStore();
  const contentWidth = props.contentWidth ?? winWidth;
  // Parses again only when the string changes. A null string counts as empty and gives no nodes.
  const { children } = useMemo(() => parseDocument(innerHtml ?? ""), [innerHtml]);
  const fonts = withoutNulls<string>(useToken("fonts", ["body", "heading", "headingSecondary"]));
  const { textStyle, box } = splitStyle(baseStyle);

  const openLink = (address: string) => {
    const site = address.startsWith("/") ? platformUtil.getBaseDomainURL() : "";
    void platformUtil.openLink(`${site ?? ""}${address}`);
  };
  return (
    <Box {...box}>
      <Content
        textStyle={textStyle}
        nodes={children as never}
        settings={{ contentWidth, fonts, openLink, tagsStyles }}
      />
    </Box>
  );
});
