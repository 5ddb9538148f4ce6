import { observer } from "mobx-react-lite";
import { type ReactNode, useEffect, useState } from "react";
import { useStore } from "vornix/core/use-store";
import { BrandFooter } from "vornix/features/footer/brand-footer";
import { inBackground } from "vornix/foundation/guards/in-background";
import { KVBackgroundContainer } from "vornix/widgets/kv/kv-background-container";
import { KVSpacer } from "vornix/widgets/kv/kv-spacer";
import { LoadingSpinner } from "vornix/widgets/small/loading-spinner";
import { useHappyHour } from "../use-happy-hour";
import { HappyHourLayout } from "./happy-hour-layout";
import { RestaurantPicker } from "./restaurant-picker";

interface HappyHourProps {
  /** Goes before the restaurant of the guest's order. */
  restaurantNumber?: string;
  /** Stands behind the choice of a restaurant, which begins with the same. */
  waiting?: ReactNode;
}

/** A restaurant's happy hour, in the sections that the brand's page has. */
export const HappyHour = observer(function HappyHour(props: HappyHourProps) {
  const { restaurantNumber, waiting } = props;
  const { common, user } = useStore();
  const store = useHappyHour();
  // A choice on the page changes the address, which then must not begin the page again.
  const [named] = useState(restaurantNumber);
  useEffect(() => inBackground(store.openPage(named)), [named, store]);
  const isLoading = store.happyHourModel.isHappyHourDetailsLoading;
  const page = `${common.appAttributes?.concept?.conceptCode}|happyhour`;
  useEffect(() => {
    user.analyticsModel.setPageAnalyticsDetails({ pageName: page, pageType: page });
  }, [page, user]);

  if (waiting && store.happyHourModel.selectedRestaurantNumber === null) {
    return (
      <>
        {waiting}
        <RestaurantPicker />
      </>
    );
  }
  return (
    <>
      <KVBackgroundContainer color="happyHourPageBgColor" overflow="hidden" position="relative">
        {isLoading ? (
          <LoadingSpinner />
        ) : (
          store.happyHourPageConfig.map((section, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a section is where it is
            <HappyHourLayout key={index} {...section} />
          ))
        )}
        <KVSpacer />
      </KVBackgroundContainer>
      {!isLoading && <BrandFooter />}
      <RestaurantPicker />
    </>
  );
});
