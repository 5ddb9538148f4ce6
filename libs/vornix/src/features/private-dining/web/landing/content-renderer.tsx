import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { Box } from "vornix/ui/elements/box";
import { useRouter } from "vornix/widgets/hooks/use-router";
import { LoadingSpinner } from "vornix/widgets/small/loading-spinner";
import { PDPageType } from "../model/pages";
import { usePrivateDining } from "../use-private-dining";
import { Fragment } from "./fragment";

/** The texts that the services have for a page and the chosen restaurant. */
export const ContentRenderer = observer(function ContentRenderer(props: { pageType: PDPageType }) {
  const store = usePrivateDining();
  const { appAttributes, pageContent, selectedRestDetails } = store.privateDiningModel;
  const number = selectedRestDetails?.restaurantNumber;
  const ids = store.getContentIDsByPageType(props.pageType);
  const [isAnswered, setIsAnswered] = useState(false);
  const { replace } = useRouter();
  // Not every restaurant has every page.
  const isMissing = Boolean(appAttributes) && !ids.length && props.pageType !== PDPageType.Home;
  useEffect(() => {
    if (isMissing) replace(store.homePath);
  }, [isMissing, replace, store]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each restaurant has its own texts
  useEffect(() => {
    if (ids.length) void store.getPageContentWithIDs(ids).then(() => setIsAnswered(true));
  }, [ids, number, store]);
  const known = ids.filter((id) => pageContent?.[id]);
  if (!known.length) return ids.length && !isAnswered ? <LoadingSpinner /> : null;
  return (
    <Box>
      {known.map((id) => (
        <Fragment key={id} html={pageContent?.[id] ?? ""} />
      ))}
    </Box>
  );
});
