import { useEffect } from "react";
import { useStore } from "vornix/core/use-store";
import { CurbsideCheckin } from "vornix/features/orders/curbside/view/curbside-checkin";
import { closeStoreNotices } from "vornix/features/store-notices";
import type { CurbsideCheckinSource } from "vornix/foundation/curbside";
import { readJson } from "vornix/foundation/guards/read-json";
import { type Navigator, openRoute } from "../../navigation/open-route";
import { readParam } from "../../navigation/route-params";

interface CurbsideCheckinScreenProps {
  navigation: Navigator;
  route: { params?: object };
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
function readParams(params?: object) {
  const link = readJson(readParam(params, "params") as string | undefined, isLink);
  if (link) return { tokenId: link.shortToken ?? "", checkInSource: link.source };
  return {
    tokenId: readParam(params, "tokenId") as string | undefined,
    checkInSource: readParam(params, "checkInSource") as CurbsideCheckinSource | undefined,
  };
}

export function CurbsideCheckinScreen({ navigation, route }: CurbsideCheckinScreenProps) {
  const root = useStore();
  // A notification can open this screen while a sheet is open.
  useEffect(() => closeStoreNotices(root), [root]);
  return (
    <CurbsideCheckin
      {...readParams(route.params)}
      onTrackOrder={(shortToken) =>
        openRoute(navigation, "OrderTracking", { params: JSON.stringify({ shortToken }) })
      }
    />
  );
}
