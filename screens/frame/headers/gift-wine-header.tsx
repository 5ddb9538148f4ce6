import { useStore } from "vornix/core/use-store";
import { MoreHeader, type MoreHeaderProps } from "./more-header";
import { HamburgerRightIcon } from "./wine-menu-button";

/** The back arrow discards the gift. */
export function GiftWineHeader({ navigation }: Pick<MoreHeaderProps, "navigation">) {
  const { wineLocker } = useStore();
  const goBack = () => {
    wineLocker?.wineLockerModel?.resetGiftAWine();
    navigation.goBack();
  };
  return (
    <MoreHeader
      heading="GIFT A WINE"
      navigation={navigation}
      onLeftIconPress={goBack}
      rightIconOverride={<HamburgerRightIcon navigation={navigation} />}
    />
  );
}
