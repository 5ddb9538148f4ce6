import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { Box } from "vornix/ui/elements/box";
import { LoadingSpinner } from "vornix/widgets/small/loading-spinner";
import { views } from "../view/check-in/check-in-page";

const nothing = () => {};

/** Follows a visit from the link that the guest was sent to their table. The site loads it. */
export const WaitListVisibility = observer(function WaitListVisibility() {
  const visit = useStore().waitListVisibility;
  const view = visit?.route && views[visit.route];
  if (!view) return <LoadingSpinner />;
  return (
    <Box bg="waitlistStatusScreenBg" flex={1}>
      <Box alignSelf="center" flex={1} maxWidth="850px" width="100%">
        {view({
          bottom: 0,
          goBack: nothing,
          refreshFunction: async () => void visit.refreshWaitlistData(),
        })}
      </Box>
    </Box>
  );
});
