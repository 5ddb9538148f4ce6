/*
 * Sends the app's network requests out as messages and turns each response into the events that
 * React Native listens for. An id stays in `open` from sending until a response or an abort
 * removes it, and that set decides whether a response still counts.
 */
import type { PhoneRequest, PhoneResponse } from "../messages";
import { isIos, send } from "./engine";
import { emit } from "./react-native";

let lastRequest = 0;
const open = new Set<number>();

export const hasOpenRequests = () => open.size > 0;

function request(message: PhoneRequest) {
  open.add(message.id);
  send({ request: message });
}

/** React Native calls this module differently on the two systems. */
export const networking = {
  sendRequest: isIos
    ? (query: Omit<PhoneRequest, "id">, callback: (id: number) => void) => {
        lastRequest += 1;
        // The app must know the id before the request goes out, or it couldn't match the events to
        // it.
        callback(lastRequest);
        const { method, url, headers = {}, data, responseType } = query;
        request({ id: lastRequest, method, url, headers, data, responseType });
      }
    : (
        method: string,
        url: string,
        id: number,
        headers: [string, string][],
        data: PhoneRequest["data"],
        responseType: string,
      ) => request({ id, method, url, headers: Object.fromEntries(headers), data, responseType }),
  abortRequest: (id: number) => void open.delete(id),
  clearCookies: (callback: (isDone: boolean) => void) => callback(true),
};

export function receiveResponse({ id, status, headers, body, url, failure }: PhoneResponse) {
  // `delete` returns false for an aborted or already answered request, whose late response is
  // dropped here.
  if (!open.delete(id)) return;
  if (!failure) {
    emit("didReceiveNetworkResponse", [id, status, headers, url]);
    if (body) emit("didReceiveNetworkData", [id, body]);
  }
  emit("didCompleteNetworkResponse", [id, failure || "", false]);
}
