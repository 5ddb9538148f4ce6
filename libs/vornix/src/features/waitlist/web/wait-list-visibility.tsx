import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { Box } from "vornix/ui/elements/box";
import { useRouter } from "vornix/widgets/hooks/use-router";
import { LoadingSpinner } from "vornix/widgets/small/loading-spinner";
import { namesVisit } from "../check-in/open-visit";
import { views } from "../view/check-in/check-in-page";
import { MissingVisit } from "../view/check-in/missing-visit";

const nothing = () => {};

/** The web page of the check-in. The site's route loads the visit. */
export const WaitListVisibility = observer(function WaitListVisibility() {
  const visit = useStore().waitListVisibility;
  const { query } = useRouter();
  const view = visit?.route && views[visit.route];
  const isLoading = !view && namesVisit({ token: query.tkn, ...query });
  if (isLoading) return <LoadingSpinner />;
  return (
    <Box bg="waitlistStatusScreenBg" flex={1}>
      <Box alignSelf="center" flex={1} maxWidth="850px" width="100%">
        {view ? (
          view({
            bottom: 0,
            goBack: nothing,
            refreshFunction: async () => void visit.refreshWaitlistData(),
          })
        ) : (
          <MissingVisit onTryAgain={() => visit?.doReloadOnError()} />
        )}
      </Box>
    </Box>
  );
});
