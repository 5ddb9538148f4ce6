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
  /** What the phone does otherwise than `createMemoryPlatform` has it. */
  platform?: Partial<PlatformUtil>;
  factories?: StoreFactories;
  /** Of another class than the app's. */
  makeRoot?: (platform: PlatformUtil) => Root;
}

const { Core } = ApiServices;
Core.registerRequestInterceptor(requestInterceptorConfig, responseErrorConfig);
Core.registerResponseInterceptor(responseInterceptorConfig, responseErrorConfig);
defaultClient.setMaxRPS(10_000);
/** All apps of a test file share the client of the services, so each has to end with its test. */
const ends: (() => Promise<void>)[] = [];
afterEach(async () => {
  for (const end of ends.splice(0)) await end();
});

/**
 * The app's stores on a phone in memory, against a sandbox of their own:
 *
 *     const app = openTestApp();
 *     app.signInPageAnswers("ana@example.com");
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

  /** Cuts off whatever still runs, once the stores have saved what they had to. */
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

    /** The guest of the next sign-in page; the sandbox's own guests are ana and leo. */
    signInPageAnswers(login: string, answer: { isNewUser?: boolean; isSocialFlow?: boolean } = {}) {
      const guest = findGuest(sandbox.world, login);
      if (!guest) throw new Error(`The sandbox knows no guest ${login}`);
      app.phone.identity.signInPage = async () => ({
        accessToken: issueToken(sandbox.world, guest),
        userId: login,
        ...answer,
      });
    },

    /**
     * Ends the app and opens it again: the phone has kept its texts, the services the session.
     * Over a bad network, `start` is where the guest deals with lost connections.
     */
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
