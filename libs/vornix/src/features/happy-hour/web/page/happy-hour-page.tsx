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
  /** The restaurant to show first. */
  restaurantNumber?: string;
  /** The page's shell. It stays behind the restaurant picker until a restaurant is selected. */
  waiting?: ReactNode;
}

/** The page about a restaurant's happy hour. The brand's rules define its sections. */
export const HappyHour = observer(function HappyHour(props: HappyHourProps) {
  const { restaurantNumber, waiting } = props;
  const { common, user } = useStore();
  const store = useHappyHour();
  // Only the first value counts. Selecting a restaurant can change the URL, which must not open the
  // page again.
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
            // biome-ignore lint/suspicious/noArrayIndexKey: sections keep their place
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
