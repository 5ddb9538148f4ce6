import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { ArrowIcon } from "vornix/widgets/small/arrow-icon";
import { LinkComp } from "vornix/widgets/tracking/link-comp";

export function BackToMenu({ href }: { href: string }) {
  return (
    <Box bg="menuItemDetailMenuSummaryBackgroundColor" px={3} shadow={2} zIndex={1}>
      <LinkComp
        className="trackContent"
        dataLinkInfo="menu item details mobile header | back to menu"
        href={href}
      >
        <HStack alignItems="center" height="46px">
          <Box variant="headerCaretIconMobile">
            <ArrowIcon direction="left" height={10} stroke="menuDetailsBackToMenu" width={5} />
          </Box>
          <Text color="menuDetailsBackToMenu" variant="backToMenu">
            MENU
          </Text>
        </HStack>
      </LinkComp>
    </Box>
  );
}
