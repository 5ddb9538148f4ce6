import { replaceEnvProps } from "vornix/foundation/environment";
import { createInstance } from "../api-services";
import { endpoints } from "../endpoints";
import { startTestServer } from "../test-server";

/**
 * For tests: all services with a server that keeps what it is asked. Under the name "localhost"
 * the same server also stands for the services of others.
 */
export async function startServices() {
  const server = await startTestServer();
  replaceEnvProps({ APP_MAP_SERVICE_TOKEN: "map-token" });
  const api = createInstance();
  const { Config: config } = api;
  config.setAPIPrefix(server.url);
  config.setDefaultAPIPrefix(server.url);
  config.setCommonHeaders({ origin: server.url, "x-source-channel": "APP" });
  config.setCommonQueryParams({ locale: "en_CA" });
  config.setConceptCode("PQ");

  const outside = server.url.replace("127.0.0.1", "localhost");
  for (const [key, template] of Object.entries(endpoints)) {
    config.overrideEndpoint(key, template.replace(/^https:\/\/[^/]+/, outside));
  }
  Object.assign(config.getPrefix(), { CORS_DOMAIN: outside, CORS_DOMAIN_RSA: outside });
  return { api, server };
}
