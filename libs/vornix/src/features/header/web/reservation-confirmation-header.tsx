import { useStore } from "vornix/core/use-store";
import { ShareButton } from "vornix/features/reservations/web/share-button";
import { BackControl } from "vornix/widgets/headers/web/back-control";
import { BrandHeaderLogo } from "vornix/widgets/headers/web/brand-header-logo";
import { HomeLink, logoSize } from "vornix/widgets/headers/web/home-link";
import { PageBar } from "vornix/widgets/headers/web/page-bar";

/** The header of a reservation's confirmation in narrow windows. */
export function ReservationConfirmationHeader() {
  const { platformUtil } = useStore();
  return (
    <PageBar
      borderBottomWidth={{ base: 0, md: 1 }}
      left={<BackControl onPress={() => platformUtil.goBack()} />}
      right={<ShareButton />}
    >
      <HomeLink>
        <BrandHeaderLogo
          alt="brand-logo"
          fill="pageHeaderLogo"
          iconName="brand-logo"
          {...logoSize}
        />
      </HomeLink>
    </PageBar>
  );
}
