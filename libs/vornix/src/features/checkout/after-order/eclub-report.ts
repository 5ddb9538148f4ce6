import { readJson } from "vornix/foundation/guards/read-json";
import type { Checkout } from "../checkout";

interface SignUpSource {
  page?: string;
  channel?: string;
  signupSource?: string;
}

const isSourceList = (value: unknown): value is SignUpSource[] => Array.isArray(value);

/** Reports to analytics that the guest has joined the eClub with their order. */
export function reportEclubOptIn({ appAttributes, isApp, rootStore }: Checkout) {
  const { platformUtil } = rootStore;
  const conceptCode = appAttributes?.concept?.conceptCode;
  const source = readJson(appAttributes?.configs?.signUpSources, isSourceList)?.find(
    ({ page, channel }) => page === "VoZe Order" && channel === platformUtil.PLATFORM_TYPE,
  );
  platformUtil.dispatchEvent("AnalyticsForm", "eClubOptinComplete", {
    brands: [conceptCode],
    signupChannel:
      source?.signupSource ?? `${conceptCode}_${isApp ? "dovu" : "signup"}_to_go_order`,
  });
}
