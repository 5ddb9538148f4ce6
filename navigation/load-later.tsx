import { type ComponentType, lazy, memo, Suspense, useState } from "react";

// biome-ignore lint/suspicious/noExplicitAny: each screen says itself what it takes of its route
export type Screen = ComponentType<any>;

interface Loading {
  /** Stands in the screen's place until its code is there. */
  Skeleton?: ComponentType;
  /** With other parameters the screen begins from the start, as if it were opened anew. */
  startsAnew?: boolean;
}

/** A screen whose code loads when the guest first opens it. */
export function loadLater(
  load: () => Promise<Screen>,
  { Skeleton, startsAnew }: Loading = {},
): Screen {
  const Loaded = lazy(async () => ({ default: await load() }));
  // biome-ignore lint/correctness/noComponentHookFactories: made once for each screen, at the start
  return memo(function LoadedLater(props: { route?: { params?: object } }) {
    const opening = useOpening(props.route?.params);
    return (
      <Suspense fallback={Skeleton ? <Skeleton /> : null}>
        <Loaded key={startsAnew ? opening : undefined} {...props} />
      </Suspense>
    );
  });
}

/** Counts how often the route was given parameters. */
function useOpening(params: object | undefined) {
  const [opening, setOpening] = useState({ params, count: 0 });
  if (opening.params !== params) setOpening({ params, count: opening.count + 1 });
  return opening.count;
}
