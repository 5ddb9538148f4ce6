import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { inBackground } from "vornix/foundation/guards/in-background";
import { BackControl } from "vornix/widgets/headers/web/back-control";
import { HomeLogo } from "vornix/widgets/headers/web/home-link";
import { PageBar } from "vornix/widgets/headers/web/page-bar";

export const JoinWaitlistConfirmationHeader = observer(function JoinWaitlistConfirmationHeader() {
  const { joinWaitlist } = useStore();
  const back = () => joinWaitlist && inBackground(joinWaitlist.redirectToRestDetails());
  return (
    <PageBar left={<BackControl onPress={back} />}>
      <HomeLogo />
    </PageBar>
  );
});
