import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { BrandImage } from "vornix/widgets/brand/brand-image";
import { useHeaderHeight } from "vornix/widgets/hooks/use-header-height";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";

/** Returns the props of a picture that stays fixed while the page scrolls over it. */
function useFixedPlace() {
  const top = useHeaderHeight();
  return {
    alt: "",
    height: `calc(100vh - ${top})`,
    left: 0,
    top,
    width: "100%",
    resizeMode: "cover",
    _web: { position: "fixed" },
  } as const;
}

/** The background pattern, which only one brand has. */
export function CoverOf({ brand }: { brand?: string }) {
  const place = useFixedPlace();
  return brand?.toLowerCase() === "nq" ? <BrandImage fileName="cover-bg-img" {...place} /> : null;
}

export const Cover = observer(function Cover() {
  return <CoverOf brand={useStore().common.appAttributes?.currentConceptCode} />;
});

/** The background: a picture in wide windows, and the brand's pattern if there is one. */
export const PageBackground = observer(function PageBackground() {
  const place = useFixedPlace();
  return (
    <>
      {useIsNarrow() ? null : <BrandImage fileName="pd-req-bg" {...place} />}
      <Cover />
    </>
  );
});
