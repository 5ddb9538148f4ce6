import { Suspense } from "react";
import { useVisit } from "../router/router-provider";
import { router } from "../start/current-site";
import { NotFound } from "./not-found";
import { PageView } from "./page-view";
import { SiteHeader } from "./site-header";

/** The banner, the header and the page of the guest's address. */
export function Frame() {
  const { found, move } = useVisit(router);
  return (
    <>
      <SiteHeader {...found?.page.options.header} />
      <main>
        <Suspense fallback={null}>
          {found ? <PageView key={move} place={found} /> : <NotFound />}
        </Suspense>
      </main>
    </>
  );
}
