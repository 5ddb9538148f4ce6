import { observer } from "mobx-react-lite";
import type { GestureResponderEvent } from "react-native";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { inBackground } from "vornix/foundation/guards/in-background";
import { t } from "vornix/foundation/texts";
import { Button } from "vornix/ui/elements/button";
import { VStack } from "vornix/ui/elements/stack";
import { useRouter } from "vornix/widgets/hooks/use-router";
import { HtmlComp } from "vornix/widgets/media/html-comp";
import { useSiteLink } from "vornix/widgets/tracking/use-site-link";
import { DecisionModal } from "./decision-modal";

/** Lets the guest return to an order of gift cards, or cancel it. */
export const GiftCardPresentMessage = observer(function GiftCardPresentMessage() {
  const menuList = useMenuList();
  const { cartModel } = menuList;
  const close = () => cartModel.setGiftCardPresentMessageVisibility(false);
  const review = useSiteLink("/purchase/gift-cards/gift-card-review", {
    dataLinkInfo: "cart | return gift card order",
    onPress: close,
  });
  const menu = useSiteLink("/menu", { dataLinkInfo: "cart | cancel gift card order" });
  const router = useRouter();
  const cancelOrder = async () => {
    const isEmpty = await menuList.clearCart();
    close();
    if (isEmpty) router.push("/menu");
  };
  /** Follows the link only after the cart has been cleared. */
  const pressCancel = (event: GestureResponderEvent) => {
    event.preventDefault();
    inBackground(cancelOrder());
  };
  return (
    <DecisionModal
      closeIcon="black-close-icon"
      dialog="gift card present message"
      isOpen={cartModel.isGiftCardPresentMessageVisible}
      onClose={close}
      onDismiss={close}
      title={t("text.headline_triage_warning_order_in_progress")}
    >
      <HtmlComp
        baseStyle={{ color: "role.body", textAlign: "center" }}
        innerHtml={t("text.switch_gc_order_alert")}
      />
      <VStack space={3}>
        <Button {...review}>{t("button.return_gc_order")}</Button>
        <Button
          {...menu}
          _text={{ color: "primary.100" }}
          borderColor="primary.100"
          onPress={pressCancel}
          variant="outline"
        >
          {t("button.cancel_gc_order")}
        </Button>
      </VStack>
    </DecisionModal>
  );
});
