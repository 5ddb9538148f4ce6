import { NavigationContext } from "@react-navigation/native";
import { use, useMemo, useRef, useState } from "react";
import { useStore } from "vornix/core/use-store";
import { Logger } from "vornix/foundation/logger";

/**
 * Keeps a screen from submitting or closing twice. `once` runs a step, unless another step is
 * running or another screen is in front.
 *
 *     const { isBusy, once, goBack } = useSubmitLock();
 *     const save = () => once(async () => {
 *       await store.save();
 *       goBack();
 *     });
 *     <CloseIcon onPress={() => once(goBack)} />
 */
export function useSubmitLock() {
  const navigation = use(NavigationContext);
  const { platformUtil } = useStore();
  const isTaken = useRef(false);
  /** True while an asynchronous step runs. */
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
      /** Runs a step unless the screen is locked. The step must show its own errors. */
      once: (step: () => unknown) => void once(step),
      /** Closes this screen unless another screen is in front. */
      goBack: () => {
        if (isInFront()) platformUtil.goBack();
      },
    };
  }, [navigation, platformUtil]);
  return { isBusy, ...steps };
}
