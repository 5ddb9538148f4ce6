import { BrandFooter } from "vornix/features/footer/brand-footer";
import type { MyAccountTabs } from "vornix/foundation/my-account";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useHeaderHeight } from "vornix/widgets/hooks/use-header-height";
import { fixedInWindow } from "vornix/widgets/layout/window-position";
import { AccountBackground } from "./account-background";
import { SectionMenu } from "./section-menu";
import { MY_ACCOUNT_TABS_COMPS } from "./sections";

/** The account in wide windows: the menu, with the current section beside it. */
export const MyAccountDesktop = ({ tab }: { tab: MyAccountTabs }) => {
  const Section = MY_ACCOUNT_TABS_COMPS[tab];
  return (
    <Box flex={1}>
      <AccountBackground top={useHeaderHeight()} {...fixedInWindow} />
      <Box
        alignSelf="center"
        bg="myAccountScreenBackroundColor"
        maxWidth="1200px"
        minHeight="640px"
        my={8}
        p={{ base: 5, lg: 8 }}
        rounded={12}
        space={6}
        width="94%"
      >
        <Text aria-level={1} role="heading" variant="myAccountContainerTitle">
          {t("text.myAccount.header", "My Account")}
        </Text>
        <HStack alignItems="flex-start" space={6}>
          <SectionMenu tab={tab} />
          <Box flex={1} mb={5}>
            <Section />
          </Box>
        </HStack>
      </Box>
      <BrandFooter />
    </Box>
  );
};
