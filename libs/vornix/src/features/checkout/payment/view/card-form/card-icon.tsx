import type { IconName } from "vornix/assets/icon-names";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

const icons: Record<string, IconName> = {
  visa: "mobileVisaCardIcon",
  mastercard: "mobileMasterCardIcon",
  "american-express": "mobileAmexIcon",
  amex: "mobileAmexIcon",
  discover: "mobileDiscoverIcon",
  jcb: "mobileJcbIcon",
  "diners-club": "mobileDinersClubIcon",
};

/** The icon of a card's type, or a general one if the type is unknown. */
export function CardIcon({ type }: { type?: string | null }) {
  const iconName = icons[type?.toLowerCase() ?? ""] ?? "add-card-number-left-icon";
  return <BrandIcon height={42} iconName={iconName} width={32} />;
}
