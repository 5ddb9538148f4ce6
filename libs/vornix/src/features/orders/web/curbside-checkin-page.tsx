import { useStore } from "vornix/core/use-store";
import type { CurbsideCheckinSource } from "vornix/foundation/curbside";
import { BelowHeader } from "vornix/widgets/headers/web/below-header";
import { useOpeningQuery } from "vornix/widgets/hooks/use-router";
import { CurbsideCheckin } from "../curbside/view/curbside-checkin";
import { trackingPath } from "../tracking/tracking-page";

interface CurbsideCheckinPageProps {
  /** The page's query parameters. */
  urlParams?: { tkn?: string; source?: string };
  /** Navigation parameters. The group's own pages may pass `checkInSource` here. */
  route?: { params?: { name: string; value: unknown }[] };
  /** Accepted from the group's own pages, but unused. */
  navigation?: unknown;
}

export function CurbsideCheckinPage({ urlParams, route }: CurbsideCheckinPageProps) {
  const { platformUtil } = useStore();
  const { tkn = "", source } = useOpeningQuery(urlParams);
  const named = route?.params?.find(({ name }) => name === "checkInSource")?.value;
  return (
    <BelowHeader>
      <CurbsideCheckin
        checkInSource={(named ?? source) as CurbsideCheckinSource}
        onTrackOrder={(token) => platformUtil.navigateToRoute(trackingPath(token))}
        tokenId={tkn}
      />
    </BelowHeader>
  );
}
