import { Suspense } from "react";
import { useVisit } from "../router/router-provider";
import { router } from "../start/current-site";
import { FailureCatcher } from "./failure-catcher";
import { NotFound } from "./not-found";
import { PageView } from "./page-view";
import { SiteHeader } from "./site-header";

/** The banner, the header and the page of the guest's address. */
export function Frame() {
  const { found, move } = useVisit(router);
  return (
    <>
      <header>
        <SiteHeader {...found?.page.options.header} />
      </header>
      <main>
        <FailureCatcher key={move}>
          <Suspense>{found ? <PageView place={found} /> : <NotFound />}</Suspense>
        </FailureCatcher>
      </main>
    </>
  );
}
