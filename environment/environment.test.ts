import { afterEach, expect, test } from "vitest";
import { replaceEnvProps } from "vornix/foundation/environment";
import { checkSettings, makeBuildEnvironment } from "./build-environment";
import { getMessageEncryptionOptions } from "./encryption-options";
import { findEnvironment } from "./environment-overrides";
import { linkSchemes } from "./link-origins";
import { nativeLinks } from "./native-links";

afterEach(() => replaceEnvProps({}));

test("a build takes only known settings from the shell's variables", () => {
  const environment = makeBuildEnvironment({
    APP_CONCEPT_CODE: "dz",
    API_ENDPOINT_OVERRIDE_CART: "/cart",
    APP_PRD_ENDPOINT_OVERRIDE: "https://example.com",
    AWS_SECRET_ACCESS_KEY: "of the machine that builds",
  });
  expect(environment).toMatchObject({
    APP_NAME: "Dunmarrow",
    APP_DEV_ENDPOINT_OVERRIDE: "http://localhost:8080/DZ",
    API_ENDPOINT_OVERRIDE_CART: "/cart",
    APP_PRD_ENDPOINT_OVERRIDE: "https://example.com",
  });
  expect(environment).not.toHaveProperty("AWS_SECRET_ACCESS_KEY");
});

test.each([
  ["an unknown brand", "APP_CONCEPT_CODE", { APP_CONCEPT_CODE: "XX" }],
  ["unknown servers", "APP_KV_SERVICES_ENV", { APP_KV_SERVICES_ENV: "prod" }],
  ["no live address", "APP_PRD_ENDPOINT_OVERRIDE", { APP_KV_SERVICES_ENV: "production" }],
])("a phone build with %s fails, and names %s", (_, name, settings) => {
  expect(() => checkSettings(settings)).toThrow(name);
});

test("a production build has no address of the sandbox", () => {
  const address = { APP_PRD_ENDPOINT_OVERRIDE: "https://dz.example" };
  const settings = { APP_KV_SERVICES_ENV: "production", ...address };
  expect(() => checkSettings(settings)).not.toThrow();
  expect(JSON.stringify(makeBuildEnvironment(settings))).not.toContain("localhost");
});

test.each([
  ["production", "PRD_PRIVATE_KEY"],
  ["development", "STG_PRIVATE_KEY"],
])("a %s build gets its own servers' keys only", (kind, expected) => {
  const keys = { STG_PRIVATE_KEY: "staging", PRD_PRIVATE_KEY: "live" };
  const environment = makeBuildEnvironment({ ...keys, APP_KV_SERVICES_ENV: kind });
  expect(Object.keys(environment).filter((name) => name in keys)).toEqual([expected]);
});

test("each brand's app opens links with its own scheme, and links to the group's web sites", () => {
  expect(linkSchemes(makeBuildEnvironment({ APP_CONCEPT_CODE: "DZ" }))).toEqual(["vornix-dz"]);
  const hosts = { DEEP_LINK_HOST_PREFIX1: "www.dz.example", DEEP_LINK_HOST_PREFIX6: "dz.example" };
  const { associatedDomains, intentFilters } = nativeLinks(makeBuildEnvironment(hosts));
  expect(associatedDomains).toEqual(["applinks:www.dz.example", "applinks:dz.example"]);
  const data = expect.arrayContaining([
    { host: "dz.example" },
    { pathPrefix: "/menu/" },
    { path: "/customer-service/login" },
  ]);
  expect(intentFilters?.[0]).toMatchObject({ autoVerify: true, data });
  expect(intentFilters?.[0].data).not.toContainEqual({ pathPrefix: "/customer-service/" });
});

test("a chosen environment uses the address in the settings, or else the sandbox", () => {
  replaceEnvProps({
    SANDBOX_ADDRESS: "http://localhost:8080",
    ENVIRONMENT_A38_TEST1: "https://test1.example.com",
  });
  expect(findEnvironment("A38", "test1")?.apiEndPoint).toBe("https://test1.example.com");
  expect(findEnvironment("MQ", "dev1")).toEqual({
    apiEndPoint: "http://localhost:8080/MQ",
    siteId: "mallowmereSite",
  });
  for (const [code, environment] of [
    ["UZ", "dev1"],
    ["PQ", "stage4"],
    ["constructor", "name"],
  ]) {
    expect(findEnvironment(code, environment)).toBeNull();
  }
});

test("a development build encrypts with the staging keys, a production build with the live ones", () => {
  const keys = { STG_PRIVATE_KEY: "staging\\nkey", PRD_PRIVATE_KEY: "live" };
  replaceEnvProps({ ...keys, APP_KV_SERVICES_ENV: "development" });
  expect(getMessageEncryptionOptions().privateKey).toBe("staging\nkey");
  replaceEnvProps({ ...keys, APP_KV_SERVICES_ENV: "production" });
  expect(getMessageEncryptionOptions().privateKey).toBe("live");
});
