import { type ReactNode, Suspense } from "react";
import { ScrollBelowHeader } from "vornix/widgets/headers/web/scroll-below-header";
import { LoadingSpinner } from "vornix/widgets/small/loading-spinner";

/** A page that scrolls below the header. Shows a spinner while lazy parts of it load. */
export const PageWrapper = ({ children }: { children?: ReactNode }) => (
  <ScrollBelowHeader>
    <Suspense fallback={<LoadingSpinner />}>{children}</Suspense>
  </ScrollBelowHeader>
);
