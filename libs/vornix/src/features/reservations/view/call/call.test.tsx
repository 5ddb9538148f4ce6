// @vitest-environment jsdom
import { act, cleanup, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { runInAction } from "mobx";
import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";
import type { PlatformUtil } from "vornix/core/platform-util";
import { StoreProvider } from "vornix/core/use-store";
import type { VoiceCall, VoiceCallEvent } from "vornix/core/voice-call";
import { OverlayHost } from "vornix/ui/overlay/overlay-host";
import { openReservations } from "../../testing/open-reservations";
import { ActiveCall } from "./active-call";
import { PriorityReservation } from "./priority-reservation";

/** A fake call. `emit` fires its events. */
function makeCall(state: ReturnType<VoiceCall["getState"]> = "connecting") {
  const listeners = new Map<VoiceCallEvent, () => void>();
  const call = {
    getState: () => state,
    on: (event, listener) => void listeners.set(event, listener),
    off: (event) => void listeners.delete(event),
    mute: vi.fn(async () => {}),
    disconnect: vi.fn(async () => listeners.get("disconnected")?.()),
  } satisfies VoiceCall;
  return { call, emit: (event: VoiceCallEvent) => act(() => listeners.get(event)?.()) };
}

const press = (name: string | RegExp) => fireEvent.click(screen.getByRole("button", { name }));

afterEach(cleanup);

describe("a call", () => {
  beforeEach(() => {
    vi.useFakeTimers();
  });
  afterEach(() => {
    vi.useRealTimers();
  });

  function show({ call }: ReturnType<typeof makeCall>) {
    const onEnd = vi.fn();
    const select = vi.fn(async () => {});
    const audioDevices = { audioDevices: [{ type: "speaker" as const, select }] };
    const { unmount } = render(
      <ActiveCall audioDevices={audioDevices} call={call} onEnd={onEnd} />,
    );
    return {
      onEnd,
      unmount,
      ends: () => [call.disconnect, onEnd].map(({ mock }) => mock.calls.length),
    };
  }

  test("counts the seconds once it is connected, and ends only once", () => {
    const far = makeCall();
    const { ends } = show(far);
    far.emit("ringing");
    screen.getByText("ringing...");
    far.emit("connected");
    far.emit("connected");
    act(() => void vi.advanceTimersByTime(61_000));
    screen.getByText("00:01:01");
    press("Mute");
    expect(far.call.mute).toHaveBeenCalledWith(true);
    press("End the call");
    press("End the call");
    far.emit("disconnected");
    expect(ends()).toEqual([1, 1]);
  });

  test.each<[string, (far: ReturnType<typeof makeCall>) => void, number[]]>([
    ["fails", (far) => far.emit("connectFailure"), [1, 1]],
    ["is ended by the restaurant", (far) => far.emit("disconnected"), [0, 1]],
    ["is never answered", () => act(() => void vi.advanceTimersByTime(60_000)), [1, 1]],
  ])("closes its screen when it %s", (_, happen, expected) => {
    const far = makeCall();
    const { ends } = show(far);
    happen(far);
    expect(ends()).toEqual(expected);
  });

  test("is counted if it connected before its screen opened, and ends when the screen closes", () => {
    const { ends, unmount } = show(makeCall("connected"));
    act(() => void vi.advanceTimersByTime(2_000));
    screen.getByText("00:00:02");
    unmount();
    expect(ends()).toEqual([1, 0]);
    cleanup();
    expect(show(makeCall("disconnected")).ends()).toEqual([0, 1]);
  });
});

describe("the offer to call", () => {
  const device = { audioDevices: [] };

  async function open(platform: Partial<PlatformUtil>) {
    const guest = await openReservations({
      login: "ana@example.com",
      platform: {
        hasMicrophonePermission: async () => true,
        getTwilioAccessToken: async () => "token",
        ...platform,
      },
    });
    await guest.search();
    runInAction(() => {
      guest.model.reservationDateinTimestamp = new Date(2026, 11, 24);
      guest.model.preferredTime = "7:00 PM";
    });
    const { unmount } = render(
      <StoreProvider store={guest.app.root}>
        <OverlayHost>
          <PriorityReservation />
        </OverlayHost>
      </StoreProvider>,
    );
    return { guest, unmount };
  }
  const calls = /Call for A Priority/;

  test("sends the guest's name and the wanted table, and calls only once after two presses", async () => {
    const { call } = makeCall();
    const placeVoiceCall = vi.fn(async () => ({ call, audioDevices: device }));
    const { guest } = await open({ placeVoiceCall });
    press(calls);
    press(calls);
    await waitFor(() => expect(guest.routes).toEqual(["/ActiveCallScreen"]));
    expect(placeVoiceCall.mock.calls).toEqual([
      [
        "token",
        {
          restaurantPhone: "4075551002",
          reservationDatetime: "12/24/2026 at 07:00 PM",
          guestName: "Ana Ortega",
        },
      ],
    ]);
    const { params } = guest.app.phone.openedRoutes[0];
    expect(params).toMatchObject([{ name: "callId" }, { value: call }, { value: device }]);
  });

  test("needs the microphone permission, and hangs up if the guest has left the screen", async () => {
    const { guest } = await open({ hasMicrophonePermission: async () => false });
    press(calls);
    await waitFor(() => expect(guest.dialog).toContain("Microphone Permission Required"));
    cleanup();

    const { call } = makeCall();
    let connect = () => {};
    const placing = new Promise<void>((resolve) => {
      connect = resolve;
    });
    const placeVoiceCall = vi.fn(async () => {
      await placing;
      return { call, audioDevices: device };
    });
    const { guest: other, unmount } = await open({ placeVoiceCall });
    press(calls);
    await waitFor(() => expect(placeVoiceCall).toHaveBeenCalled());
    unmount();
    connect();
    await waitFor(() => expect(call.disconnect).toHaveBeenCalled());
    expect(other.routes).toEqual([]);
  });
});
