/*
 * Answers the app's requests by fetching them from the sandbox and keeping cookies between them,
 * as a phone would. Each connection has its own cookies. The returned function doesn't reject when
 * a request fails, but resolves to a response with `failure`.
 */
import type { PhoneRequest, PhoneResponse } from "./messages";

/** Sends the app's requests to the sandbox, with the phone's cookies. Other hosts can't be reached. */
export function connectTo(sandbox: string, isVerbose: boolean) {
  const cookies = new Map<string, string>();

  async function send(request: PhoneRequest): Promise<PhoneResponse> {
    const { id, method, url, headers, data, responseType } = request;
    if (!url.startsWith(sandbox)) throw new Error("only the sandbox can be reached");
    const cookie = [...cookies].map((pair) => pair.join("=")).join("; ");
    const response = await fetch(url, {
      method,
      headers: cookie ? { ...headers, cookie } : headers,
      body: data?.base64 ? Buffer.from(data.base64, "base64") : data?.string,
    });
    for (const line of response.headers.getSetCookie()) {
      // Keeps only name and value, without attributes. The value may contain "=" itself: "id=a=b;
      // Path=/" is stored as `id` with "a=b".
      const [name, ...value] = line.split(";")[0].split("=");
      cookies.set(name, value.join("="));
    }
    if (isVerbose) console.log(`  ${response.status} ${method} ${url.slice(sandbox.length)}`);
    const bytes = Buffer.from(await response.arrayBuffer());
    const body = bytes.toString(responseType === "base64" ? "base64" : "utf8");
    return {
      id,
      url,
      status: response.status,
      headers: Object.fromEntries(response.headers),
      body,
    };
  }

  return async (request: PhoneRequest): Promise<PhoneResponse> => {
    const { id, method, url } = request;
    try {
      // Without `await`, a rejection would bypass the `catch` below.
      return await send(request);
    } catch (error) {
      // When `fetch` can't connect, its message is general and the reason is in `cause`.
      const { message, cause } = error as Error;
      console.log(`  No response to ${method} ${url}: ${(cause as Error)?.message ?? message}`);
      return { id, url, failure: message };
    }
  };
}
