import { NavigationContext } from "@react-navigation/native";
import { use, useMemo, useRef, useState } from "react";
import { useStore } from "vornix/core/use-store";
import { Logger } from "vornix/foundation/logger";

/**
 * One lock for everything that submits a screen or leaves it: its buttons, the keyboard's return
 * key, its cross. While one of them is at work the others do nothing, and none does anything once
 * another screen is in front.
 *
 *     const { isBusy, once, goBack } = useSubmitLock();
 *     const save = () => once(async () => {
 *       await store.save();
 *       goBack();
 *     });
 *     <Cross onPress={() => once(goBack)} />
 */
export function useSubmitLock() {
  const navigation = use(NavigationContext);
  const { platformUtil } = useStore();
  const isTaken = useRef(false);
  /** A step that was begun here has not ended yet. */
  const [isBusy, setIsBusy] = useState(false);

  const steps = useMemo(() => {
    const isInFront = () => navigation?.isFocused() ?? true;

    async function once(step: () => unknown) {
      if (isTaken.current || !isInFront()) return;
      isTaken.current = true;
      try {
        const work = step();
        if (!(work instanceof Promise)) return;
        setIsBusy(true);
        await work;
      } catch (failure) {
        Logger.log(failure);
      } finally {
        isTaken.current = false;
        setIsBusy(false);
      }
    }
    return {
      /** Never rejects: the steps tell the guest themselves what went wrong. */
      once: (step: () => unknown) => void once(step),
      /** Closes this screen, and never the one beneath it. */
      goBack: () => {
        if (isInFront()) platformUtil.goBack();
      },
    };
  }, [navigation, platformUtil]);
  return { isBusy, ...steps };
}
