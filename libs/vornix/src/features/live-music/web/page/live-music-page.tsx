import { observer } from "mobx-react-lite";
import { type ReactNode, useEffect } from "react";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { lazyComponent } from "vornix/widgets/layout/lazy-component";
import { LoadingSpinner } from "vornix/widgets/small/loading-spinner";
import { useLiveMusic } from "../use-live-music";
import { ListMissing } from "./list-missing";
import { RestaurantPicker } from "./restaurant-picker";

const LiveMusicMobile = lazyComponent(
  async () => (await import("./live-music-mobile")).LiveMusicMobile,
  { Skeleton: LoadingSpinner },
);
const LiveMusicDesktop = lazyComponent(
  async () => (await import("./live-music-desktop")).LiveMusicDesktop,
  { Skeleton: LoadingSpinner },
);

interface LiveMusicProps {
  /** The restaurant to show first, if it has live music. */
  restaurantNumber?: string;
  /** The page's shell, as a placeholder until a restaurant is selected. */
  waiting?: ReactNode;
}

/** The page about live music at a restaurant. */
export const LiveMusic = observer(function LiveMusic(props: LiveMusicProps) {
  const { restaurantNumber, waiting = null } = props;
  const store = useLiveMusic();
  const { isInitLoading, liveMusicModel: model } = store;
  const { restaurantsList: list, selectedRestaurantDetails: selected } = model;
  const isNarrow = useIsNarrow();

  useEffect(() => {
    if (!store.liveMusicModel.isListKnown) void store.begin();
  }, [store]);
  useEffect(() => {
    if (isInitLoading || !restaurantNumber) return;
    const named = store.liveMusicModel.findRestaurant(restaurantNumber);
    if (named) void store.selectLocation(named);
  }, [isInitLoading, restaurantNumber, store]);
  // Opens the picker if no restaurant is selected. The effect above may just have selected one.
  useEffect(() => {
    if (isInitLoading) return;
    const { liveMusicModel } = store;
    const isChosen = Boolean(selected ?? liveMusicModel.selectedRestaurantDetails);
    liveMusicModel.isChangeLocationModalOpen = !isChosen;
  }, [isInitLoading, selected, store]);

  if (isInitLoading) return waiting;
  if (!list.length) return <ListMissing />;
  return (
    <>
      {selected ? isNarrow ? <LiveMusicMobile /> : <LiveMusicDesktop /> : waiting}
      <RestaurantPicker />
    </>
  );
});
