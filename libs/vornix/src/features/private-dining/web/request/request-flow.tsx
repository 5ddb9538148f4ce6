import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { useStore } from "vornix/core/use-store";
import { Box } from "vornix/ui/elements/box";
import { VStack } from "vornix/ui/elements/stack";
import { BrandImage } from "vornix/widgets/brand/brand-image";
import { usePreventiOSSafariBounce } from "vornix/widgets/hooks/page-scroll";
import { useHeaderHeight } from "vornix/widgets/hooks/use-header-height";
import { useIsMobile } from "vornix/widgets/hooks/use-is-mobile";
import { usePrivateDining } from "../use-private-dining";
import { PrivacyText } from "./footer/privacy-text";
import { PrivateDiningFooter } from "./footer/private-dining-footer";
import { FormContainer } from "./form-container";
import { useStepAnalytics } from "./use-step-analytics";

/** The page on which guests ask for a private dinner. */
export const RequestFlow = observer(function RequestFlow() {
  const { privateDiningModel: model, restaurantNumber } = usePrivateDining();
  const isMobile = useIsMobile();
  useEffect(() => {
    model.isChangeLocationModalOpen = !restaurantNumber;
  }, [model, restaurantNumber]);
  usePreventiOSSafariBounce(false);
  useStepAnalytics();
  return (
    <VStack bg={isMobile ? "pdMobilePageBg" : "makeRequestPageBg"} flex={1}>
      <Background />
      <Box flex={1} pb={{ base: 0, md: 10 }}>
        <FormContainer />
        {isMobile ? (
          <Box p={5}>
            <PrivacyText />
          </Box>
        ) : null}
      </Box>
      <PrivateDiningFooter />
    </VStack>
  );
});

/** Stays where it is while the page scrolls over it. */
const Background = observer(function Background() {
  const { common } = useStore();
  const isCovered = common.appAttributes?.currentConceptCode?.toLowerCase() === "nq";
  const top = useHeaderHeight();
  const place = {
    ...{ alt: "", height: `calc(100vh - ${top})`, left: 0, top, width: "100%" },
    resizeMode: "cover",
    _web: { position: "fixed" },
  } as const;
  return (
    <>
      {useIsMobile() ? null : <BrandImage fileName="pd-req-bg" {...place} />}
      {isCovered ? <BrandImage fileName="cover-bg-img" {...place} /> : null}
    </>
  );
});
