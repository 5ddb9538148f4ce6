import type { Fault } from "./faults";
import { apiFailure, Reply, type SandboxResponse } from "./http";
import { varyNumberFormat } from "./number-formats";

/** Thrown if a fault breaks the connection. */
class ConnectionLost extends Error {
  override name = "ConnectionLost";
}

export async function applyFault(
  fault: Fault | undefined,
  carryOut: (repeated?: boolean) => Promise<Reply>,
): Promise<SandboxResponse> {
  switch (fault?.effect) {
    case "slow":
      await new Promise((resolve) => setTimeout(resolve, fault.delay));
      return written(await carryOut());
    case "late": {
      const response = written(await carryOut());
      await new Promise((resolve) => setTimeout(resolve, fault.delay));
      return response;
    }
    case "silent":
      return new Promise(() => {});
    case "unreachable":
      throw new ConnectionLost();
    case "lost":
      await carryOut();
      throw new ConnectionLost();
    case "abandoned":
      setTimeout(() => carryOut().catch(() => {}), fault.delay);
      return gatewayPage(fault.status ?? 502);
    case "doubled":
      await carryOut();
      return written(await carryOut(true));
    case "refused": {
      const { status = 500, code = "INTERNAL_ERROR", message = "Something went wrong" } = fault;
      const refusal = apiFailure(status, code, message);
      return written(fault.body === undefined ? refusal : new Reply(status, fault.body));
    }
    case "broken": {
      const response = written(await carryOut());
      if (fault.as === "empty") return { ...response, body: "" };
      if (fault.as === "half") {
        return { ...response, body: response.body.slice(0, Math.floor(response.body.length / 2)) };
      }
      return gatewayPage(200);
    }
    default:
      return written(await carryOut());
  }
}

const gatewayPage = (status: number) => ({
  status,
  headers: { "content-type": "text/html" },
  body: "<html><body><h1>Bad Gateway</h1></body></html>",
});

function written({ status, body, headers }: Reply): SandboxResponse {
  if (typeof body === "string") return { status, headers, body };
  return {
    status,
    headers: { "content-type": "application/json;charset=UTF-8", ...headers },
    body: JSON.stringify(body ?? {}, varyNumberFormat),
  };
}
