import { observer } from "mobx-react-lite";
import { useLayoutEffect } from "react";
import { useStore } from "vornix/core/use-store";
import { AccountNotices } from "vornix/features/store-notices";
import { MyAccountTabs } from "vornix/foundation/my-account";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { useRouter } from "vornix/widgets/hooks/use-router";
import { AccountPicker } from "./account-picker";
import { EditFields } from "./edit/edit-fields";
import { MyAccountDesktop } from "./my-account-desktop";
import { MyAccountMobile } from "./my-account-mobile";
import { NewAccount } from "./new-account";
import { AddEditPaymentOptions } from "./payment/add-edit-payment-options";
import { SignInFirst } from "./sign-in-first";

const { ACCOUNT_PROFILE, PREFERRED_LOCATION } = MyAccountTabs;

interface MyAccountProps {
  /**
   * Shows the profile instead of the menu in narrow windows. The default comes from the page's
   * query.
   */
  isEditing?: boolean;
}

/** The account's page on the web site. */
export const MyAccount = observer(function MyAccount(props: MyAccountProps) {
  const isNarrow = useIsNarrow();
  const { query } = useRouter();
  const { isEditing = query.isEditing === "true" } = props;
  const { user } = useStore();
  const { userProfileModel: model } = user;
  const tab = useSection();
  useLayoutEffect(() => model.setIsEditingProfile(isEditing), [isEditing, model]);
  if (!user.userProfile?.userId) return <SignInFirst />;
  return (
    <>
      {isNarrow ? (
        <MyAccountMobile isEditing={isEditing} tab={tab} />
      ) : (
        <>
          <MyAccountDesktop tab={tab} />
          <AddEditPaymentOptions />
        </>
      )}
      <EditFields />
      <AccountNotices />
      <NewAccount />
      {/* The section for the preferred restaurant has its own picker. */}
      {tab === PREFERRED_LOCATION ? null : <AccountPicker />}
    </>
  );
});

/** Returns the section named by the profile model or the page's address. Defaults to the profile. */
function useSection(): MyAccountTabs {
  const { activeTab } = useStore().user.userProfileModel;
  const { pathname } = useRouter();
  const named = activeTab || pathname.split("/").at(-1);
  return Object.values(MyAccountTabs).find((tab) => tab === named) ?? ACCOUNT_PROFILE;
}
