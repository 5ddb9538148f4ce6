import { observer } from "mobx-react-lite";
import { type ReactNode, Suspense, use, useEffect, useMemo, useState } from "react";
import { Box } from "vornix/ui/elements/box";
import { useRouter } from "vornix/widgets/hooks/use-router";
import { LoadingSpinner } from "vornix/widgets/small/loading-spinner";
import { PDPageType } from "../model/pages";
import { usePrivateDining } from "../use-private-dining";
import { Fragment } from "./fragment";
import { loadPictures } from "./load-pictures";
import { useSharedScript } from "./use-shared-script";

interface ContentRendererProps {
  pageType: PDPageType;
  /** Shown below the texts. */
  children: ReactNode;
}

/** Loads and shows the server's texts for a page and the chosen restaurant. */
export const ContentRenderer = observer(function ContentRenderer(props: ContentRendererProps) {
  const store = usePrivateDining();
  const { appAttributes, pageContent, selectedRestDetails } = store.privateDiningModel;
  const number = selectedRestDetails?.restaurantNumber;
  const ids = store.getContentIDsByPageType(props.pageType);
  const [isLoaded, setIsLoaded] = useState(false);
  const { replace } = useRouter();
  // Not every restaurant has every page.
  const isMissing = Boolean(appAttributes) && !ids.length && props.pageType !== PDPageType.Home;
  useEffect(() => {
    if (isMissing) replace(store.homePath);
  }, [isMissing, replace, store]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each restaurant has its own texts
  useEffect(() => {
    if (ids.length) void store.getPageContentWithIDs(ids).then(() => setIsLoaded(true));
  }, [ids, number, store]);
  const texts = ids.map((id) => pageContent?.[id] ?? "").filter(Boolean);
  const html = texts.join("");
  const pictures = useMemo(() => loadPictures(html), [html]);
  if (!html && ids.length && !isLoaded) return <LoadingSpinner />;
  return (
    <Suspense fallback={<LoadingSpinner />}>
      <Texts pictures={pictures} texts={texts} />
      {props.children}
    </Suspense>
  );
});

function Texts({ pictures, texts }: { pictures: Promise<unknown>; texts: string[] }) {
  use(pictures);
  useSharedScript(texts.join(""));
  return (
    <Box>
      {texts.map((text) => (
        <Fragment key={text} html={text} />
      ))}
    </Box>
  );
}
