import { type ReactNode, Suspense } from "react";
import { ScrollBelowHeader } from "vornix/widgets/headers/web/scroll-below-header";
import { LoadingSpinner } from "vornix/widgets/small/loading-spinner";

/** Scrolls a page below the header, and waits for the parts of it that load later. */
export const PageWrapper = ({ children }: { children?: ReactNode }) => (
  <ScrollBelowHeader>
    <Suspense fallback={<LoadingSpinner />}>{children}</Suspense>
  </ScrollBelowHeader>
);
