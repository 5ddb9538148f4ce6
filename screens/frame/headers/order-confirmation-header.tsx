import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { CustomMobileHeader } from "vornix/widgets/headers/custom-mobile-header";
import { share } from "vornix/widgets/layout/share";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { HeaderTitle } from "./header-title";

const title = "Order Confirmation";

/** Has no back button: a placed order can't return to the checkout. */
export function OrderConfirmationHeader() {
  const store = useStore();
  return (
    <CustomMobileHeader
      fromMenu
      onRightIconPress={() =>
        share({ type: "general", message: store.orderConfirmation?.shareText })
      }
      rightIcon={
        <BrandIcon
          alt={t("accessibility.button.order_confirmation_header_share_button", "share")}
          height={24}
          iconName="share"
          width={24}
        />
      }
      title={<HeaderTitle>{title}</HeaderTitle>}
    />
  );
}
