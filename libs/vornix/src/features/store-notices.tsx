import { observer } from "mobx-react-lite";
import { type ComponentType, useState } from "react";
import type { Root } from "vornix/core/root";
import { useStore } from "vornix/core/use-store";
import {
  closeDeliveryError,
  isDeliveryErrorShown,
} from "vornix/features/delivery/view/refusals/current-delivery-error";
import { lazyDialog } from "vornix/widgets/layout/lazy-dialog";

interface StoreNotice {
  /** Returns the store's flag that opens the dialog. */
  isOpen(root: Root): boolean;
  Dialog: ComponentType<{ isOpen?: boolean; onClose?: () => void }>;
  /** Clears the flag. Without this, a dialog whose code failed to load could never open again. */
  close(root: Root): void;
}

/** The sheets and dialogs that stores open on any screen. Don't add them to a screen as well. */
const storeNotices: StoreNotice[] = [
  {
    // The site has its own form.
    isOpen: ({ menuList }) =>
      Boolean(menuList?.isApp && menuList.menuListModel.showQuickAddMenuCustomizationModal),
    close: ({ menuList }) =>
      menuList?.menuListModel.toggleShowQuickAddMenuCustomizationModal(false),
    Dialog: lazyDialog(async () => {
      const { QuickAddModal } = await import("vornix/features/menu/item-page/quick-add-modal");
      return () => <QuickAddModal type="quick-add" />;
    }),
  },
  {
    isOpen: ({ menuList }) =>
      Boolean(menuList?.isApp && menuList.cartModel.showEditMenuCustomizationModal),
    close: ({ menuList }) => menuList?.cartModel.toggleEditMenuCustomizationModal(false),
    Dialog: lazyDialog(async () => {
      const { QuickAddModal } = await import("vornix/features/menu/item-page/quick-add-modal");
      return () => <QuickAddModal type="edit-cart" />;
    }),
  },
  {
    // The site has its own dialog.
    isOpen: ({ menuList }) =>
      Boolean(menuList?.isApp && menuList.orderSettingsModel.showOrderSettingsConfirmationModal),
    close: ({ menuList }) => {
      if (menuList) menuList.orderSettingsModel.showOrderSettingsConfirmationModal = false;
    },
    Dialog: lazyDialog(async () => {
      const { ConfirmationSheet } = await import(
        "vornix/features/restaurants/order-settings/view/confirmation-sheet"
      );
      return ConfirmationSheet;
    }),
  },
  {
    isOpen: ({ dineInOrder }) =>
      Boolean(dineInOrder?.dineInOrderModel.isSwitchFromDineInMessageVisible),
    close: ({ dineInOrder }) =>
      dineInOrder?.dineInOrderModel.setSwitchFromDineInMessageVisibility(false),
    Dialog: lazyDialog(async () => {
      const { DineInToPickUpSwitch } = await import(
        "vornix/features/restaurants/order-settings/view/dine-in-to-pickup-switch"
      );
      return DineInToPickUpSwitch;
    }),
  },
  {
    // On the site, the cart in the header shows these messages.
    isOpen: ({ menuList }) =>
      Boolean(
        menuList?.isApp &&
          (menuList.cartModel.isOrderLimitReachedMessageVisible ||
            menuList.cartModel.isNotQualifiedDeliveryMessageVisible),
      ),
    close: ({ menuList }) => {
      menuList?.cartModel.setOrderLimitReachedMessageVisibility(false);
      menuList?.cartModel.setNotQualifiedDeliveryMessageVisibility(false);
    },
    Dialog: lazyDialog(async () => {
      const { OrderLimits } = await import("vornix/features/cart/view/dialogs/order-limits");
      return OrderLimits;
    }),
  },
  {
    isOpen: ({ menuList }) => Boolean(menuList?.cartModel.isGiftCardPresentMessageVisible),
    close: ({ menuList }) => menuList?.cartModel.setGiftCardPresentMessageVisibility(false),
    Dialog: lazyDialog(async () => {
      const { GiftCardPresentMessage } = await import(
        "vornix/features/cart/view/dialogs/gift-card-present-message"
      );
      return GiftCardPresentMessage;
    }),
  },
  {
    isOpen: ({ menuList }) => Boolean(menuList?.cartModel.showSmartRecommendationMenuListModal),
    close: ({ menuList }) => menuList?.cartModel.toggleSmartRecommendationMenuListModal(false),
    Dialog: lazyDialog(async () => {
      const { RecommendationModal } = await import(
        "vornix/features/cart/view/dialogs/recommendation-modal"
      );
      return RecommendationModal;
    }),
  },
  {
    isOpen: isDeliveryErrorShown,
    close: (root) => {
      closeDeliveryError(root);
      if (root.delivery) root.delivery.deliveryModel.isUnableDeliveryModelOpen = false;
    },
    Dialog: lazyDialog(async () => {
      const { DeliveryRefusals } = await import(
        "vornix/features/delivery/view/refusals/delivery-refusals"
      );
      return DeliveryRefusals;
    }),
  },
  {
    isOpen: ({ joinWaitlist, waitListVisibility }) =>
      Boolean(
        joinWaitlist?.joinWaitlistModel.isHowItWoksModalOpen ||
          waitListVisibility?.waitListVisibilityModel.showHelpModal,
      ),
    close: ({ joinWaitlist, waitListVisibility }) => {
      if (joinWaitlist) joinWaitlist.joinWaitlistModel.isHowItWoksModalOpen = false;
      if (waitListVisibility) waitListVisibility.waitListVisibilityModel.showHelpModal = false;
    },
    Dialog: lazyDialog(async () => {
      const { HowItWorksHelp } = await import(
        "vornix/features/restaurants/page/how-it-works/how-it-works-help"
      );
      return HowItWorksHelp;
    }),
  },
];

/** Separate from the others, because only the account page shows this dialog on the site. */
const accountNotice: StoreNotice = {
  isOpen: ({ user }) => {
    const { isConfirming, isCompleted } = user.userProfileModel.modalProgress;
    return isConfirming || isCompleted;
  },
  close: ({ user }) => user.userProfileModel.resetModals(),
  Dialog: lazyDialog(async () => {
    const { EditFieldsDialogs } = await import("vornix/features/account/edit/edit-fields-dialogs");
    return EditFieldsDialogs;
  }),
};

/** Closes all open notices, which would cover a screen that a link opens. */
export function closeStoreNotices(root: Root) {
  for (const { isOpen, close } of [...storeNotices, accountNotice]) if (isOpen(root)) close(root);
}

const OnceOpened = observer(({ isOpen, close, Dialog }: StoreNotice) => {
  const root = useStore();
  const isOpenNow = isOpen(root);
  const [wasOpened, setWasOpened] = useState(isOpenNow);
  if (isOpenNow && !wasOpened) setWasOpened(true);
  return wasOpened ? <Dialog isOpen={isOpenNow} onClose={() => close(root)} /> : null;
});

export const StoreNotices = () =>
  storeNotices.map((notice, index) => <OnceOpened key={String(index)} {...notice} />);

export const AccountNotices = () => <OnceOpened {...accountNotice} />;
