import type { ReactNode } from "react";
import { useMenuList } from "vornix/features/menu/use-menu-list";
import { Box, type BoxProps } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { useIsPlatformMobile } from "vornix/widgets/hooks/use-is-platform-mobile";
import { useSiteLink } from "vornix/widgets/tracking/use-site-link";
import { dishAddress } from "../../show-dish";

interface DishCellProps extends BoxProps {
  name: string;
  slug: string;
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
  const { name, slug, breadCrumbSlug, isOneButton = false, details, ...others } = props;
  const { onPress, onLeave, ...cell } = others;
  if (useIsPlatformMobile()) {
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
      <DishLink {...{ name, slug, breadCrumbSlug, onLeave }} />
      {children}
    </Box>
  );
}

/** The card's lower edge has a button of its own, and a link must not hold any. */
const buttonHeight = "56px";

function DishLink(props: Pick<DishCellProps, "name" | "slug" | "breadCrumbSlug" | "onLeave">) {
  const { name, slug, breadCrumbSlug, onLeave } = props;
  const { menuDetailModel } = useMenuList();
  const link = useSiteLink(dishAddress(slug), {
    dataLinkInfo: `menu listing | ${name}`,
    onPress() {
      if (breadCrumbSlug) menuDetailModel.selectedItemSlug = breadCrumbSlug;
      onLeave?.();
    },
  });
  return (
    <Pressable
      accessibilityLabel={name}
      bottom={buttonHeight}
      left={0}
      position="absolute"
      right={0}
      top={0}
      // It lies over the card, but is read before the card's button.
      zIndex={1}
      {...link}
    />
  );
}
