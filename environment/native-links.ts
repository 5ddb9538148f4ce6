import type { ExpoConfig } from "expo/config";
import { customerServicePages, screensByLink } from "../navigation/links/screens-by-link";
import type { BuildEnvironment } from "./build-environment";
import { linkHosts } from "./link-origins";

type AndroidLinks = NonNullable<NonNullable<ExpoConfig["android"]>["intentFilters"]>;

/**
 * Native settings for links to the group's web sites that open the app. The sites must allow this
 * with files in `/.well-known/`.
 */
export function nativeLinks(settings: BuildEnvironment) {
  const hosts = linkHosts(settings);
  if (!hosts.length) return {};
  const pages = Object.keys(screensByLink)
    .flatMap((name) =>
      name === "customer-service" ? customerServicePages.map((page) => `${name}/${page}`) : name,
    )
    .flatMap((page) => [{ path: `/${page}` }, { pathPrefix: `/${page}/` }]);
  const intentFilters: AndroidLinks = [
    {
      action: "VIEW",
      autoVerify: true,
      category: ["BROWSABLE", "DEFAULT"],
      data: [{ scheme: "https" }, ...hosts.map((host) => ({ host })), ...pages],
    },
  ];
  return { intentFilters, associatedDomains: hosts.map((host) => `applinks:${host}`) };
}
