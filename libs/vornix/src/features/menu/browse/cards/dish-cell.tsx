import type { ReactNode } from "react";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { Box, type BoxProps } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { useSiteLink } from "vornix/widgets/tracking/use-site-link";

interface DishCellProps extends BoxProps {
  name: string;
  /** The path of the dish's page on the site. */
  href: string;
  /** The link's name in the site's analytics. */
  trackedAs?: string;
  /** The slugs of the dish's categories, such as "soups-salads/soups". */
  breadCrumbSlug?: string;
  /** Makes the whole card a single button for screen readers in the app. */
  isOneButton?: boolean;
  /** The text that screen readers read after the name if the card is a single button. */
  details?: string;
  /** Called in the app when the card is pressed. */
  onPress: () => void;
  /** Called on the site before the dish's page opens. */
  onLeave?: () => void;
  children: ReactNode;
}

/** Makes a dish's card pressable. On the site, the card links to the dish's page. */
export function DishCell(props: DishCellProps) {
  const { name, href, trackedAs, breadCrumbSlug, isOneButton = false, details, ...others } = props;
  const { onPress, onLeave, ...cell } = others;
  if (useIsPhoneApp()) {
    return (
      <Pressable
        accessibilityLabel={isOneButton ? name : undefined}
        accessibilityValue={isOneButton ? { text: details } : undefined}
        accessible={isOneButton}
        onPress={onPress}
        {...cell}
      />
    );
  }
  const { children, ...box } = cell;
  return (
    <Box {...box}>
      <DishLink
        name={name}
        href={href}
        trackedAs={trackedAs}
        breadCrumbSlug={breadCrumbSlug}
        onLeave={onLeave}
      />
      <Box pointerEvents="none">{children}</Box>
    </Box>
  );
}

type DishLinkProps = Pick<
  DishCellProps,
  "name" | "href" | "trackedAs" | "breadCrumbSlug" | "onLeave"
>;

/**
 * The link to the dish's page. It is behind the card's content, because a link must not contain
 * buttons.
 */
function DishLink(props: DishLinkProps) {
  const { name, href, trackedAs = `menu listing | ${name}`, breadCrumbSlug, onLeave } = props;
  const { menuDetailModel } = useMenuList();
  const link = useSiteLink(href, {
    dataLinkInfo: trackedAs,
    onPress() {
      if (breadCrumbSlug) menuDetailModel.selectedItemSlug = breadCrumbSlug;
      onLeave?.();
    },
  });
  return (
    <Pressable
      accessibilityLabel={name}
      bottom={0}
      left={0}
      position="absolute"
      right={0}
      top={0}
      {...fullTextOnHover}
      {...link}
    />
  );
}

/** Shows the full text of the card's truncated lines as the link's tooltip. */
const fullTextOnHover = {
  onMouseEnter({ currentTarget: link }: { currentTarget: HTMLElement }) {
    const texts = [...(link.nextElementSibling?.querySelectorAll("[dir=auto]") ?? [])];
    link.title = texts
      .filter(
        (text) => text.scrollHeight > text.clientHeight + 4 || text.scrollWidth > text.clientWidth,
      )
      .map(({ textContent }) => textContent)
      .join("\n");
  },
};
