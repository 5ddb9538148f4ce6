import { domains } from "./domains/domains";
import { linksToSite, webSiteRoutes } from "./domains/pages";
import { applyFault } from "./frame/apply-fault";
import type { Call } from "./frame/call";
import { CallLog, type LoggedCall } from "./frame/call-log";
import { Clock } from "./frame/clock";
import { controlRoutes } from "./frame/control";
import { Device } from "./frame/device";
import { decryptRequest } from "./frame/encrypted-body";
import { Faults, isGatewayResponse } from "./frame/faults";
import { apiFailure, Reply, type SandboxRequest, type SandboxResponse } from "./frame/http";
import { listen } from "./frame/listen";
import { createRandom } from "./frame/random";
import { readRequest } from "./frame/read-request";
import { compile, findRoute, type Route } from "./frame/router";
import type { ConceptCode } from "./world/brands";
import { openSession } from "./world/session";
import { createWorld, type World } from "./world/world";

export interface SandboxOptions {
  /** The brand of requests whose URL doesn't name a brand. */
  brand?: ConceptCode;
  /** Sets the sandbox's clock, which runs on from this time. */
  now?: string | number | Date;
  seed?: number;
}

/**
 * Stands in for the group's REST services. It keeps restaurants, menus, guests and orders in
 * memory, so later responses reflect earlier requests.
 */
export class Sandbox {
  readonly clock: Clock;
  readonly calls = new CallLog();
  readonly faults: Faults;
  world: World;

  private readonly services = compile([...domains, controlRoutes(this)]);
  private readonly routes = [...this.services, ...compile([webSiteRoutes])];
  private readonly links = compile([linksToSite]);
  /** Replies that a retry gets instead of repeating the change. */
  private readonly answered = new Map<string, Reply>();

  constructor(private readonly options: SandboxOptions = {}) {
    this.clock = new Clock(options.now);
    this.faults = new Faults(createRandom(this.seed + 1));
    this.world = createWorld(this.clock, createRandom(this.seed));
  }

  /** Restores the initial data and clock, and clears the logged calls and the faults. */
  reset() {
    if (this.options.now === undefined) this.clock.reset();
    else this.clock.moveTo(this.options.now);
    this.faults.clear();
    this.calls.clear();
    this.answered.clear();
    this.world = createWorld(this.clock, createRandom(this.seed));
  }

  /** True if the sandbox has a route for the request. Preflight requests need none. */
  serves(request: SandboxRequest) {
    return request.method === "OPTIONS" || Boolean(this.find(request));
  }

  /** A fault can make the promise reject or stay pending. */
  async handle(arrived: SandboxRequest): Promise<SandboxResponse> {
    const request = await decryptRequest(arrived);
    const { method, headers } = request;
    const { brand = this.options.brand ?? "PQ", path, ...read } = readRequest(request);
    const found = this.find(request);
    const { session, cookie } = openSession(this.world, brand, headers.cookie);
    const call = { method, path, headers, ...read, params: found?.params ?? {}, session };

    const isControl = path.startsWith("/sandbox");
    const endpoints = found?.route.endpoints ?? [];
    const fault = isControl ? undefined : this.faults.match(endpoints, method);
    const logged: LoggedCall = {
      endpoints,
      method,
      path,
      headers,
      query: read.query,
      body: read.body,
      session: session.id,
      succeeded: false,
      fault: fault?.effect,
    };
    if (!isControl) this.calls.all.push(logged);

    // A call with one of these headers may be an automatic retry.
    const isMarked = Boolean(headers["x-request-id"] || headers["x-retry-count"]);
    const response = await applyFault(fault, (isRepeated = isMarked) => {
      // After a gateway's response, a retry repeats the change.
      const memory = { isRepeated, isKept: !isGatewayResponse(fault) };
      return this.answer(found?.route, { ...call, world: this.world }, logged, memory);
    });
    const date = new Date(this.clock.now()).toUTCString();
    response.headers = { ...response.headers, date, ...(cookie && { "set-cookie": cookie }) };
    logged.status ??= response.status;
    return response;
  }

  /** Serves the sandbox over HTTP. Port 0 picks a free port. */
  listen(port = 0, host = "127.0.0.1") {
    return listen(this, port, host);
  }

  /** Creates a device that calls the sandbox in process. */
  connect(cookies?: Map<string, string>) {
    return new Device(this, cookies);
  }

  private find(request: SandboxRequest) {
    const { brand, path, origin, site } = readRequest(request);
    const routes = (brand ?? this.options.brand) ? this.routes : this.services;
    // The phone app's links to web pages have the brand in their path. `linksToSite` handles them.
    const isFollowed = site !== origin && request.headers.accept?.includes("text/html");
    return (
      findRoute(routes, request.method, path) ??
      (isFollowed ? findRoute(this.links, request.method, path) : undefined)
    );
  }

  private get seed() {
    return this.options.seed ?? 1;
  }

  private async answer(
    route: Route | undefined,
    call: Call,
    logged: LoggedCall,
    { isRepeated, isKept }: { isRepeated: boolean; isKept: boolean },
  ) {
    const isChange = call.method !== "GET";
    const mark = isChange && `${call.session.id} ${call.method} ${call.path} ${requestId(call)}`;
    const ignoresTag = call.world.resubmitError && logged.endpoints.includes("SUBMIT_ORDER");
    const known = isRepeated && !ignoresTag && mark && this.answered.get(mark);
    if (known) return known;

    const reply = route ? await this.carryOut(route, call) : unknownAddress(call);
    const refusal = (reply.body as { errorResponse?: unknown } | undefined)?.errorResponse;
    logged.status = reply.status;
    logged.succeeded = reply.status < 400 && !refusal;
    if (mark && isKept) this.answered.set(mark, reply);
    return reply;
  }

  private async carryOut(route: Route, call: Call) {
    const result = await route.handler(call);
    return result instanceof Reply ? result : new Reply(200, result);
  }
}

/** Returns an id that a request shares with its retries. */
const requestId = ({ headers, body }: Call) => headers["x-request-id"] ?? JSON.stringify(body);

const unknownAddress = ({ method, path }: Call) =>
  apiFailure(404, "NOT_FOUND", `No service answers ${method} ${path}`);

export const createSandbox = (options?: SandboxOptions) => new Sandbox(options);
