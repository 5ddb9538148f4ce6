import { observer } from "mobx-react-lite";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { KVBackgroundContainer } from "vornix/widgets/kv/kv-background-container";
import { KVContainer } from "vornix/widgets/kv/kv-container";
import { KVImage } from "vornix/widgets/kv/kv-image";
import { KVRestaurantAddressWithChangeLocationCard } from "vornix/widgets/kv/kv-restaurant-address-with-change-location-card";
import { KVSpacer } from "vornix/widgets/kv/kv-spacer";
import { KVText } from "vornix/widgets/kv/kv-text";
import { useAct, useLiveMusic } from "../use-live-music";

const alt = "Live Music Banner";
const plate = { mobile: "live-music-title-bg", desktop: "live-music-title-bg", alt: "" };

/** The banner's picture. In wide windows, the act's name and the restaurant are on it. */
export const TopBanner = observer(function TopBanner() {
  const { liveMusicModel: model } = useLiveMusic();
  const { name } = useAct();
  if (useIsNarrow()) {
    const { appLiveMusicHeroImgURL: URI } = model;
    return URI ? <KVImage URI={URI} alt={alt} height="268px" width="100%" /> : null;
  }
  return (
    <KVBackgroundContainer bgImage={{ URI: model.liveMusicHeroImgURL, alt }} width="100%">
      <KVSpacer size="2xl" />
      <KVContainer height="424px" ml="9%" width="651px">
        <KVBackgroundContainer
          bgImage={plate}
          bgSize="stretch"
          height="159px"
          mt="2%"
          valign="center"
        >
          <KVText.Display
            alignSelf="center"
            aria-level={1}
            // The picture behind the name is dark.
            color="secondary.100"
            role="heading"
            textAlign="center"
            width="80%"
          >
            {name}
          </KVText.Display>
        </KVBackgroundContainer>
        <KVSpacer size="lg" />
        <Restaurant />
      </KVContainer>
      <KVSpacer size="xl" />
    </KVBackgroundContainer>
  );
});

/** The act's name and the restaurant, shown below the banner in narrow windows. */
export const LocationComponentForMobile = observer(function LocationComponentForMobile() {
  const { name } = useAct();
  return (
    <KVContainer halign="center" width="100%">
      <KVSpacer size="lg" />
      <KVText.Heading2 aria-level={1} textAlign="center">
        {name}
      </KVText.Heading2>
      <KVSpacer size="sm" />
      <Restaurant />
    </KVContainer>
  );
});

const Restaurant = observer(function Restaurant() {
  const { liveMusicModel: model } = useLiveMusic();
  const { restaurantName, contactDetail } = model.selectedRestaurantDetails ?? {};
  return (
    <KVContainer halign="center">
      <KVRestaurantAddressWithChangeLocationCard
        onChangeLocation={() => {
          model.isChangeLocationModalOpen = true;
        }}
        retaurantDetails={{
          restaurantName,
          address: contactDetail?.address,
          phoneNumber: contactDetail?.phoneDetail?.[0]?.phoneNumber,
        }}
      />
    </KVContainer>
  );
});
