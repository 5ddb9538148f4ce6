import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { inBackground } from "vornix/foundation/guards/in-background";
import { BackControl } from "vornix/widgets/headers/web/back-control";
import { HomeLink, logoSize } from "vornix/widgets/headers/web/home-link";
import { PageBar } from "vornix/widgets/headers/web/page-bar";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

/** Above the page of a guest who waits for a table: back leads to the restaurant's page. */
export const JoinWaitlistConfirmationHeader = observer(function JoinWaitlistConfirmationHeader() {
  const { joinWaitlist, styleCode } = useStore();
  const back = () => joinWaitlist && inBackground(joinWaitlist.redirectToRestDetails());
  return (
    <PageBar left={<BackControl onPress={back} />}>
      <HomeLink>
        <BrandIcon
          alt={styleCode?.toUpperCase()}
          fill="pageHeaderLogo"
          iconName="brand-logo"
          {...logoSize}
        />
      </HomeLink>
    </PageBar>
  );
});
