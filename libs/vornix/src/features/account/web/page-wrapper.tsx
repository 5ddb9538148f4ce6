import { type ReactNode, Suspense } from "react";
import { ScrollContainer } from "vornix/features/footer/scroll-container";
import { LoadingSpinner } from "vornix/widgets/small/loading-spinner";

/** Scrolls a page below the header, and waits for the parts of it that load later. */
export const PageWrapper = ({ children }: { children?: ReactNode }) => (
  <ScrollContainer>
    <Suspense fallback={<LoadingSpinner />}>{children}</Suspense>
  </ScrollContainer>
);
