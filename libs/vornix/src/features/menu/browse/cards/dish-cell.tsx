import type { ReactNode } from "react";
import { useMenuList } from "vornix/features/menu/use-menu-list";
import { Box, type BoxProps } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { useSiteLink } from "vornix/widgets/tracking/use-site-link";

interface DishCellProps extends BoxProps {
  name: string;
  /** The dish's page on the site. */
  href: string;
  /** Names the link there. */
  trackedAs?: string;
  /** What the site's page of the dish names its way from the menu by. */
  breadCrumbSlug?: string;
  /** The app's screen readers take the whole card for one button. */
  isOneButton?: boolean;
  /** What they say of the dish after its name, when the card is one button. */
  details?: string;
  /** Opens the dish in the app. */
  onPress: () => void;
  /** Goes before the site's link. */
  onLeave?: () => void;
  children: ReactNode;
}

/** A place for a dish's card, which opens the dish. */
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
 * A link must not hold the card's buttons. So it lies behind the card, and gets all presses but
 * those on what asks for them.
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
      {...whileResting}
      {...link}
    />
  );
}

/** Tells what the card cuts short. */
const whileResting = {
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
