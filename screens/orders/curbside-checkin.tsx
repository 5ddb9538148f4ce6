import { useEffect } from "react";
import { useStore } from "vornix/core/use-store";
import { CurbsideCheckin } from "vornix/features/orders/curbside/view/curbside-checkin";
import { closeStoreNotices } from "vornix/features/store-notices";
import type { CurbsideCheckinSource } from "vornix/foundation/curbside";
import { readJson } from "vornix/foundation/guards/read-json";
import type { Navigator } from "../../navigation/open-route";
import { readParam } from "../../navigation/route-params";
import type { Route } from "../../navigation/screen-params";
import { trackOrder } from "../../navigation/track-order";

interface CurbsideCheckinScreenProps {
  navigation: Navigator;
  route: Route<"CurbsideCheckin">;
}

interface LinkParams {
  shortToken?: string;
  source?: CurbsideCheckinSource;
}

const isLink = (value: unknown): value is LinkParams => typeof value === "object" && value !== null;

/**
 * Reads the parameters of a link or of another screen. A link without a token gives an empty one,
 * so that no other order opens instead.
 */
function readParams({ params }: Route<"CurbsideCheckin">) {
  const link = readJson(readParam(params, "params"), isLink);
  if (link) return { tokenId: link.shortToken ?? "", checkInSource: link.source };
  return {
    tokenId: readParam(params, "tokenId"),
    checkInSource: readParam(params, "checkInSource"),
  };
}

export function CurbsideCheckinScreen({ navigation, route }: CurbsideCheckinScreenProps) {
  const root = useStore();
  // A notification can open this screen while a sheet is open.
  useEffect(() => closeStoreNotices(root), [root]);
  return (
    <CurbsideCheckin
      {...readParams(route)}
      onTrackOrder={(shortToken) => trackOrder(navigation, shortToken)}
    />
  );
}
