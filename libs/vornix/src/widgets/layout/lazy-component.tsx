import { type ComponentType, memo, startTransition, useEffect, useState } from "react";
import { sharedRun } from "vornix/foundation/guards/shared-run";

interface Loading {
  /** Shown until the code has loaded. */
  Skeleton?: ComponentType;
  /** Resets the screen's state when its route gets new parameters. */
  resetsOnNewParams?: boolean;
}

/**
 * Loads a component's code when the component first renders. `React.lazy` may show its fallback for
 * longer than necessary.
 */
export function lazyComponent<Props extends object>(
  importPart: () => Promise<ComponentType<Props>>,
  { Skeleton, resetsOnNewParams }: Loading = {},
): ComponentType<Props> {
  let Loaded: ComponentType<Props> | undefined;
  const load = sharedRun(async () => {
    Loaded ??= await importPart();
  });

  // biome-ignore lint/correctness/noComponentHookFactories: made once for each screen, at the start
  return memo(function LoadedLater(props: Props & { route?: { params?: object } }) {
    const opening = useOpening(props.route?.params);
    const [attempt, setAttempt] = useState<{ failure?: unknown }>({});
    const isLoaded = Boolean(Loaded);
    useEffect(() => {
      if (isLoaded) return;
      load().then(
        () => startTransition(() => setAttempt({})),
        (failure) => setAttempt({ failure }),
      );
    }, [isLoaded]);
    if (attempt.failure) throw attempt.failure;
    if (Loaded) return <Loaded key={resetsOnNewParams ? opening : undefined} {...props} />;
    return Skeleton ? <Skeleton /> : null;
  }) as ComponentType<Props>;
}

/** Counts how often the route has got new parameters. */
function useOpening(params: object | undefined) {
  const [opening, setOpening] = useState({ params, count: 0 });
  if (opening.params !== params) setOpening({ params, count: opening.count + 1 });
  return opening.count;
}
