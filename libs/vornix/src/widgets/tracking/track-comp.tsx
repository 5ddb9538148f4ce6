import { Children, cloneElement, isValidElement, type ReactNode } from "react";
import type { Root } from "vornix/core/root";
import { useOptionalStore } from "vornix/core/use-store";
import { Logger } from "vornix/foundation/logger";

type Press = (...event: unknown[]) => void;

interface TrackCompProps {
  /** The control's name in analytics, such as "cart | checkout button". */
  dataLinkInfo?: string;
  children?: ReactNode;
  /** `className` and `style` are ignored. */
  className?: string;
  style?: unknown;
}

function report(store: Root | null, dataLinkInfo = ""): void {
  try {
    store?.user?.analyticsModel?.dispatchTrackableEventForApp(dataLinkInfo);
  } catch (failure) {
    Logger.log(`ERROR Error in Trackable.handleTrackableEventForApp: ${failure}`);
  }
}

/** In the phone app, reports presses of its direct children to analytics. */
export function TrackComp({ dataLinkInfo, children }: TrackCompProps): ReactNode {
  const store = useOptionalStore();
  return Children.map(children, (child) => {
    if (!isValidElement<{ onPress?: Press }>(child)) return child;
    const { onPress } = child.props;
    if (typeof onPress !== "function") return child;
    return cloneElement(child, {
      onPress(...event) {
        report(store, dataLinkInfo);
        onPress(...event);
      },
    });
  });
}
