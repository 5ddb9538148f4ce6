import { t } from "vornix/foundation/texts";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

/** The arrow at the left of a header. */
export const BackIcon = () => (
  <BrandIcon
    alt={t("accessibility.button.checkout_screens_header_back_button", "go back")}
    height={24}
    iconName="mobile-secure-checkout-back"
    width={24}
  />
);
