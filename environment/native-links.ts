import type { ExpoConfig } from "expo/config";
import { customerServicePages, screensByLink } from "../navigation/links/screens-by-link";
import type { BuildEnvironment } from "./build-environment";
import { linkHosts } from "./link-origins";

type AndroidLinks = NonNullable<NonNullable<ExpoConfig["android"]>["intentFilters"]>;

/**
 * Configures the phones to open links to the group's web sites in the app. Both systems verify this
 * with the site's files in `/.well-known/`, which also list the app's pages for iPhones.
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
