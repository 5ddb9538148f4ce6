import { afterEach } from "vitest";
import ApiServices from "vornix/api/api-services";
import { defaultClient } from "vornix/api/default-client";
import { createSandbox, type SandboxOptions } from "../../../../../sandbox/sandbox";
import { findGuest, issueToken } from "../../../../../sandbox/world/guests";
import {
  requestInterceptorConfig,
  responseErrorConfig,
  responseInterceptorConfig,
  setup,
} from "../network/interceptors";
import type { StoreFactories } from "../page-stores";
import type { PlatformUtil } from "../platform-util";
import { Root } from "../root";
import { endTimers } from "./end-timers";
import { createMemoryPlatform } from "./memory-platform";

export interface TestAppOptions extends SandboxOptions {
  /** Replaces operations of `createMemoryPlatform`. */
  platform?: Partial<PlatformUtil>;
  factories?: StoreFactories;
  /** Creates a root store of another class. */
  makeRoot?: (platform: PlatformUtil) => Root;
}

const { Core } = ApiServices;
Core.registerRequestInterceptor(requestInterceptorConfig, responseErrorConfig);
Core.registerResponseInterceptor(responseInterceptorConfig, responseErrorConfig);
defaultClient.setMaxRPS(10_000);
/** All apps of a test file share the services' client, so each has to end with its test. */
const ends: (() => Promise<void>)[] = [];
afterEach(async () => {
  for (const end of ends.splice(0)) await end();
});

/**
 * Opens the app's stores with a phone in memory and a sandbox of their own:
 *
 *     const app = openTestApp();
 *     app.mockSignIn("ana@example.com");
 *     await app.root.init();
 *     await app.root.user.doLogin();
 */
export function openTestApp({ platform, factories, makeRoot, ...options }: TestAppOptions = {}) {
  const openRoot = (bridge: PlatformUtil) => {
    const root = makeRoot?.(bridge) ?? new Root(bridge, factories);
    setup(root.network);
    root.network.enableNetworkRetryOnError = true;
    return root;
  };
  const sandbox = createSandbox(options);
  const phone = createMemoryPlatform(platform);
  let connection = sandbox.connect();
  connection.attach(ApiServices, defaultClient);

  /** Ends all running work, after the stores have saved their state. */
  async function end() {
    connection.cutOff();
    app.root.clearAll();
    await app.root.network.dispose();
    await endTimers();
  }
  ends.push(end);

  const app = {
    sandbox,
    phone,
    root: openRoot(phone.platform),

    /** Sets the guest who signs in on the sign-in page, such as "ana@example.com". */
    mockSignIn(login: string, answer: { isNewUser?: boolean; isSocialFlow?: boolean } = {}) {
      const guest = findGuest(sandbox.world, login);
      if (!guest) throw new Error(`The sandbox knows no guest ${login}`);
      app.phone.identity.signInPage = async () => ({
        accessToken: issueToken(sandbox.world, guest),
        userId: login,
        ...answer,
      });
    },

    /** Ends the app and opens it again, with the same stored texts and cookies. */
    async restart(start = (root: Root) => root.init()) {
      await end();
      connection = sandbox.connect(connection.cookies);
      connection.attach(ApiServices, defaultClient);
      app.phone = createMemoryPlatform(platform, phone.texts);
      app.root = openRoot(app.phone.platform);
      await start(app.root);
    },
  };
  return app;
}
