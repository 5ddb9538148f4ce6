import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { BrandImage } from "vornix/widgets/brand/brand-image";
import { useHeaderHeight } from "vornix/widgets/hooks/use-header-height";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";

/** Pictures that stay where they are while the page scrolls over them. */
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

/** One brand has its pattern behind all pages about private dining. */
export const Cover = observer(function Cover() {
  const { common } = useStore();
  const place = useFixedPlace();
  const isCovered = common.appAttributes?.currentConceptCode?.toLowerCase() === "nq";
  return isCovered ? <BrandImage fileName="cover-bg-img" {...place} /> : null;
});

/** Behind the request and its confirmation. */
export const PageBackground = observer(function PageBackground() {
  const place = useFixedPlace();
  return (
    <>
      {useIsNarrow() ? null : <BrandImage fileName="pd-req-bg" {...place} />}
      <Cover />
    </>
  );
});
