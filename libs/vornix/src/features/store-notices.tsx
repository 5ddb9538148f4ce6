import { observer } from "mobx-react-lite";
import { type ComponentType, useState } from "react";
import type { Root } from "vornix/core/root";
import { useStore } from "vornix/core/use-store";
import { lazyDialog } from "vornix/widgets/layout/lazy-dialog";
import { closeRefusal, isDeliveryRefused } from "./delivery/view/refusals/current-refusal";

interface StoreNotice {
  /** Reads the flag by which a store opens it. */
  isOpen(root: Root): boolean;
  /** Draws itself by the same flag, and closes by it. */
  Dialog: ComponentType<{ isOpen?: boolean; onClose?: () => void }>;
  /** Takes the flag back for a dialog whose code doesn't come: else it could never open again. */
  close(root: Root): void;
}

/**
 * The sheets and dialogs that stores open, whatever screen the guest is on. Each stands here and
 * nowhere else; its code loads when it first opens. One that opens later stands above the others.
 */
const storeNotices: StoreNotice[] = [
  {
    // The site draws this one and the next with forms of its own.
    isOpen: ({ menuList }) =>
      Boolean(menuList?.isApp && menuList.menuListModel.showQuickAddMenuCustomizationModal),
    close: ({ menuList }) =>
      menuList?.menuListModel.toggleShowQuickAddMenuCustomizationModal(false),
    Dialog: lazyDialog(async () => {
      const { QuickAddModal } = await import("./menu/item-page/quick-add-modal");
      return () => <QuickAddModal type="quick-add" />;
    }),
  },
  {
    isOpen: ({ menuList }) =>
      Boolean(menuList?.isApp && menuList.cartModel.showEditMenuCustomizationModal),
    close: ({ menuList }) => menuList?.cartModel.toggleEditMenuCustomizationModal(false),
    Dialog: lazyDialog(async () => {
      const { QuickAddModal } = await import("./menu/item-page/quick-add-modal");
      return () => <QuickAddModal type="edit-cart" />;
    }),
  },
  {
    // The site has a dialog of its own for it.
    isOpen: ({ menuList }) =>
      Boolean(menuList?.isApp && menuList.orderSettingsModel.showOrderSettingsConfirmationModal),
    close: ({ menuList }) => {
      if (menuList) menuList.orderSettingsModel.showOrderSettingsConfirmationModal = false;
    },
    Dialog: lazyDialog(async () => {
      const { ConfirmationSheet } = await import(
        "./restaurants/order-settings/view/confirmation-sheet"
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
        "./restaurants/order-settings/view/dine-in-to-pickup-switch"
      );
      return DineInToPickUpSwitch;
    }),
  },
  {
    // The cart in the site's header says it by itself.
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
      const { OrderLimits } = await import("./cart/view/dialogs/order-limits");
      return OrderLimits;
    }),
  },
  {
    isOpen: ({ menuList }) => Boolean(menuList?.cartModel.isGiftCardPresentMessageVisible),
    close: ({ menuList }) => menuList?.cartModel.setGiftCardPresentMessageVisibility(false),
    Dialog: lazyDialog(async () => {
      const { GiftCardPresentMessage } = await import(
        "./cart/view/dialogs/gift-card-present-message"
      );
      return GiftCardPresentMessage;
    }),
  },
  {
    isOpen: ({ menuList }) => Boolean(menuList?.cartModel.showSmartRecommendationMenuListModal),
    close: ({ menuList }) => menuList?.cartModel.toggleSmartRecommendationMenuListModal(false),
    Dialog: lazyDialog(async () => {
      const { RecommendationModal } = await import("./cart/view/dialogs/recommendation-modal");
      return RecommendationModal;
    }),
  },
  {
    isOpen: isDeliveryRefused,
    close: (root) => {
      closeRefusal(root);
      if (root.delivery) root.delivery.deliveryModel.isUnableDeliveryModelOpen = false;
    },
    Dialog: lazyDialog(async () => {
      const { DeliveryRefusals } = await import("./delivery/view/refusals/delivery-refusals");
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
      const { HowItWorksHelp } = await import("./restaurants/page/how-it-works/how-it-works-help");
      return HowItWorksHelp;
    }),
  },
];

/** Apart from the others: the group's own account pages draw this one themselves. */
const accountNotice: StoreNotice = {
  isOpen: ({ user }) => {
    const { isConfirming, isCompleted } = user.userProfileModel.modalProgress;
    return isConfirming || isCompleted;
  },
  close: ({ user }) => user.userProfileModel.resetModals(),
  Dialog: lazyDialog(async () => {
    const { EditFieldsDialogs } = await import("./account/edit/edit-fields-dialogs");
    return EditFieldsDialogs;
  }),
};

/** For a guest who goes elsewhere by a link: what stays open would cover that screen. */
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
