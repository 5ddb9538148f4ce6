import { observer } from "mobx-react-lite";
import { useLayoutEffect } from "react";
import { useStore } from "vornix/core/use-store";
import type { MyAccountTabs } from "vornix/foundation/my-account";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { AccountPicker } from "./account-picker";
import { EditFields } from "./edit/edit-fields";
import { MyAccountDesktop } from "./my-account-desktop";
import { MyAccountMobile } from "./my-account-mobile";
import { NewAccount } from "./new-account";
import { AddEditPaymentOptions } from "./payment/add-edit-payment-options";
import { SignInFirst } from "./sign-in-first";

export interface MyAccountProps {
  tab: MyAccountTabs;
  /** On narrow pages: the profile itself, not the menu that leads to it. */
  isEditing?: boolean;
}

/** The guest's account. */
export const MyAccount = observer(function MyAccount({ tab, isEditing = false }: MyAccountProps) {
  const isNarrow = useIsNarrow();
  const { user } = useStore();
  const { userProfileModel: model } = user;
  useLayoutEffect(() => {
    model.setActiveTab(tab);
    model.setIsEditingProfile(isEditing);
  }, [isEditing, model, tab]);
  if (!user.userProfile?.userId) return <SignInFirst />;
  return (
    <>
      {isNarrow ? (
        <MyAccountMobile isEditing={isEditing} tab={tab} />
      ) : (
        <MyAccountDesktop tab={tab} />
      )}
      <EditFields />
      <AddEditPaymentOptions />
      <NewAccount />
      <AccountPicker />
    </>
  );
});
