import { useStore } from "vornix/core/use-store";
import type { CurbsideCheckinSource } from "vornix/foundation/curbside";
import { BelowHeader } from "vornix/widgets/headers/web/below-header";
import { CurbsideCheckin } from "../curbside/view/curbside-checkin";
import { trackingPath } from "../tracking/tracking-page";

interface CurbsideCheckinPageProps {
  tkn: string;
  source?: string;
}

export function CurbsideCheckinPage({ tkn, source }: CurbsideCheckinPageProps) {
  const { platformUtil } = useStore();
  return (
    <BelowHeader>
      <CurbsideCheckin
        checkInSource={source as CurbsideCheckinSource}
        onTrackOrder={(token) => platformUtil.navigateToRoute(trackingPath(token))}
        tokenId={tkn}
      />
    </BelowHeader>
  );
}
