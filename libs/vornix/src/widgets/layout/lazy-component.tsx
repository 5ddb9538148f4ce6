import { type ComponentType, memo, startTransition, useEffect, useState } from "react";
import { sharedRun } from "vornix/foundation/guards/shared-run";

interface Loading {
  /** Stands in the part's place until its code is there. */
  Skeleton?: ComponentType;
  /** With other parameters of its route, a screen begins from the start, as if it were opened anew. */
  startsAnew?: boolean;
}

/**
 * A screen, a sheet or a large part of one, whose code loads when the guest first opens it. It takes
 * its skeleton's place at once. React would keep the fallback of a suspended component for 300 ms and
 * then, in a very busy browser, sometimes for ever.
 */
export function lazyComponent<Props extends object>(
  importPart: () => Promise<ComponentType<Props>>,
  { Skeleton, startsAnew }: Loading = {},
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
    if (Loaded) return <Loaded key={startsAnew ? opening : undefined} {...props} />;
    return Skeleton ? <Skeleton /> : null;
  }) as ComponentType<Props>;
}

/** Counts how often the route was given parameters. */
function useOpening(params: object | undefined) {
  const [opening, setOpening] = useState({ params, count: 0 });
  if (opening.params !== params) setOpening({ params, count: opening.count + 1 });
  return opening.count;
}
