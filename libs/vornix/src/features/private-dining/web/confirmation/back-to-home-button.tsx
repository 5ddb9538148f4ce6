import { t } from "vornix/foundation/texts";
import { Button } from "vornix/ui/elements/button";
import { useSiteLink } from "vornix/widgets/tracking/use-site-link";
import { usePrivateDining } from "../use-private-dining";

export function BackToHomeButton() {
  const { homePath } = usePrivateDining();
  return (
    <Button
      {...useSiteLink(homePath, { dataLinkInfo: "Back To Private Dining CtA" })}
      variant="pd_confirmation_backToHomeCTA"
    >
      {t("label.private_dining.back-home-cta", "BACK TO PRIVATE DINING")}
    </Button>
  );
}
