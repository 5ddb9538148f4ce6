import { observer } from "mobx-react-lite";
import { type ReactNode, useEffect } from "react";
import { useStore } from "vornix/core/use-store";
import { BrandFooter } from "vornix/features/footer/brand-footer";
import { Box } from "vornix/ui/elements/box";
import { LoadingSpinner } from "vornix/widgets/small/loading-spinner";
import { PDLocationsModal } from "../location/pd-locations-modal";
import { Cover } from "../page-background";
import { usePrivateDining } from "../use-private-dining";
import { NavigationBar } from "./navigation-bar";
import { NoLocationSection } from "./no-location-section";
import { StickyCTASection } from "./sticky-cta-section";

interface PageWrapperProps {
  currentRoute: string;
  children: ReactNode;
}

/** The frame of the landing pages about private dining. */
export const PageWrapper = observer(function PageWrapper(props: PageWrapperProps) {
  const { currentRoute, children } = props;
  const { restaurant } = useStore();
  const store = usePrivateDining();
  const isChosen = Boolean(store.privateDiningModel.selectedRestDetails?.restaurantNumber);
  useEffect(() => store.dispathPageViewEvent(currentRoute), [currentRoute, store]);
  return (
    <Box flex={1}>
      <Cover />
      <Box flex={1} id="page-wrapper-scroll-container">
        <NavigationBar currentRoute={currentRoute} />
        <Body>{children}</Body>
      </Box>
      {isChosen && !restaurant?.currentRestaurant?.features?.franchiseLocation ? (
        <StickyCTASection />
      ) : null}
      <PDLocationsModal />
    </Box>
  );
});

/** Shows the page's content only if a restaurant with private rooms is chosen. */
const Body = observer(function Body({ children }: { children: ReactNode }) {
  const { privateDiningModel: model } = usePrivateDining();
  const isChosen = Boolean(model.selectedRestDetails?.restaurantNumber);
  if (!model.isPDEnabledForSelectedRestaurant && model.isLocationsListLoading) {
    return <LoadingSpinner />;
  }
  return (
    <>
      {isChosen && model.isPDEnabledForSelectedRestaurant ? children : <NoLocationSection />}
      <BrandFooter />
    </>
  );
});
