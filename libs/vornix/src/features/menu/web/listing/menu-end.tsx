import { BrandFooter } from "vornix/features/footer/brand-footer";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { ScrollToTop } from "vornix/widgets/scrollers/scroll-to-top";
import { LegalDisclaimerText } from "./legal-disclaimer-text";

export const MenuEnd = () => (
  <>
    <ScrollToTop />
    <Box alignItems="center" bg="background.200" py={4}>
      <LegalDisclaimerText
        disclaimertext={t("text.legal_disclaimer")}
        iconProps={{ alt: "info", height: 20, iconName: "info-circle", width: 20 }}
        textProps={{
          color: "legalDesclaimerText",
          fontFamily: "body",
          fontSize: 14,
          fontWeight: 300,
        }}
      />
    </Box>
    <BrandFooter />
  </>
);
