import { useImperativeHandle, useLayoutEffect, useRef } from "react";
import { View } from "react-native";
import type { ReachableProps } from "./reachable";

/** In the browser an inert element is out of reach for readers, keys and pointers alike. */
export function Reachable({ isReachable, ref, ...props }: ReachableProps) {
  const view = useRef<View>(null);
  useImperativeHandle(ref, () => view.current as View);
  useLayoutEffect(() => {
    (view.current as unknown as HTMLElement).inert = !isReachable;
  }, [isReachable]);
  return <View aria-hidden={!isReachable || undefined} ref={view} {...props} />;
}
