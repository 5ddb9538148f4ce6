import { useEffect, useRef } from "react";
import { ActiveCall } from "vornix/features/reservations/view/call/active-call";
import { readParam } from "../../navigation/route-params";
import type { Route } from "../../navigation/screen-params";

interface RemoveEvent {
  data: { action: { type: string } };
  preventDefault(): void;
}

interface ActiveCallScreenProps {
  navigation: {
    addListener(event: "beforeRemove", listener: (leaving: RemoveEvent) => void): () => void;
    isFocused(): boolean;
    goBack(): void;
  };
  route: Route<"ActiveCallScreen">;
}

/** Going back doesn't close this screen during the call, because the guest hangs up here. */
export function ActiveCallScreen({ navigation, route }: ActiveCallScreenProps) {
  const call = readParam(route.params, "call", 1);
  const devices = readParam(route.params, "audioDevices", 2);
  const isOver = useRef(!call);
  function close() {
    isOver.current = true;
    if (navigation.isFocused()) navigation.goBack();
  }
  useEffect(() => {
    if (isOver.current) navigation.goBack();
    return navigation.addListener("beforeRemove", ({ data, preventDefault }) => {
      if (!isOver.current && data.action.type === "GO_BACK") preventDefault();
    });
  }, [navigation]);
  return call ? (
    <ActiveCall audioDevices={devices ?? { audioDevices: [] }} call={call} onEnd={close} />
  ) : null;
}
