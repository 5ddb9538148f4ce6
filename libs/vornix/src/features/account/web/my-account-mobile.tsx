import { observer } from "mobx-react-lite";
import { publicLinks } from "vornix/api/public-links";
import { useStore } from "vornix/core/use-store";
import { BrandFooter } from "vornix/features/footer/brand-footer";
import { MyAccountTabs } from "vornix/foundation/my-account";
import { Box } from "vornix/ui/elements/box";
import { MobileScreen } from "../menu/mobile-screen";
import { accountPath } from "./paths";
import { MY_ACCOUNT_TABS_COMPS } from "./sections";

const { ACCOUNT_PROFILE, ORDER_HISTORY, PAYMENT_OPTIONS } = MyAccountTabs;

interface MyAccountMobileProps {
  tab: MyAccountTabs;
  isEditing: boolean;
}

/** The account in narrow windows: the menu, or a single section. */
export const MyAccountMobile = observer(function MyAccountMobile(props: MyAccountMobileProps) {
  const { tab, isEditing } = props;
  const { platformUtil, user } = useStore();
  const Section = MY_ACCOUNT_TABS_COMPS[tab];
  const open = (path: string) => () => platformUtil.navigateToRoute(path);
  return (
    <Box bg="myAccountScreenMobileBackgroundColor" flex={1}>
      {tab !== ACCOUNT_PROFILE || isEditing ? (
        <Section />
      ) : (
        <>
          <MobileScreen
            onDeleteAccountAction={() => platformUtil.redirectToURL(publicLinks.deleteAccount)}
            onOpenPreferredLocationAction={() => {
              user.userProfileModel.isChangeLocationModalOpen = true;
            }}
            onOrderHistoryAction={open(accountPath(ORDER_HISTORY))}
            onPaymentOptionsAction={open(accountPath(PAYMENT_OPTIONS))}
            onUserInfoCardAction={open(`${accountPath(ACCOUNT_PROFILE)}?isEditing=true`)}
            onUserLogoutAction={() => void user.logout()}
          />
          <BrandFooter />
        </>
      )}
    </Box>
  );
});
