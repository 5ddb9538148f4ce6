import { expect, it } from "vitest";
import {
  requestInterceptorConfig,
  responseErrorConfig,
  responseInterceptorConfig,
  setup,
} from "vornix/core/network/interceptors";
import { Network } from "vornix/core/network/network";
import { createSandbox } from "../../../../../../sandbox/sandbox";
import { createInstance } from "../../api-services";
import { createMemoryCachePlatform } from "../../cache/memory-cache-platform";
import { defaultClient } from "../../default-client";
import { everyRequest } from "./every-request";

const rounds = 8;

it("all calls end although a tenth of the responses fail", async () => {
  const sandbox = createSandbox({ seed: 7 });
  const api = createInstance();
  sandbox.connect().attach(api, defaultClient);
  defaultClient.setMaxRPS(10_000);
  const network = new Network({ platformUtil: createMemoryCachePlatform().platform });
  setup(network);
  network.enableNetworkRetryOnError = true;
  api.Core.registerRequestInterceptor(requestInterceptorConfig, responseErrorConfig);
  api.Core.registerResponseInterceptor(responseInterceptorConfig, responseErrorConfig);
  const failures = ["refused", "unreachable", "lost", "broken"] as const;
  for (const effect of failures) sandbox.faults.add({ effect, chance: 0.025 });

  const failed: unknown[] = [];
  for (let round = 0; round < rounds; round++) {
    let open = everyRequest.length;
    for (const [, ask] of everyRequest) {
      ask(api)
        .catch((failure) => failed.push(failure))
        .finally(() => open--);
    }
    // Presses RETRY whenever the connection is lost.
    await expect
      .poll(
        () => {
          if (network.networkFailed) network.flush();
          return open;
        },
        { interval: 5, timeout: 20_000 },
      )
      .toBe(0);
  }
  expect(network.pendingRequests).toBe(0);
  expect(sandbox.calls.all.filter(({ fault }) => fault).length).toBeGreaterThan(50);
  expect(failed.filter((failure) => failure instanceof TypeError)).toEqual([]);
}, 60_000);
