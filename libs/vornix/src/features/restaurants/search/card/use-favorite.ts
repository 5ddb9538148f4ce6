import { useEffect, useRef, useState } from "react";
import { useStore } from "vornix/core/use-store";
import { handle } from "vornix/foundation/handle";
import { useLogIn } from "vornix/widgets/hooks/use-log-in";

interface Restaurant {
  restaurantId?: string;
  restaurantNumber?: number | string;
  isFavourite?: boolean;
}

/**
 * The star of a restaurant: whether it is filled, and what a press does. It answers a press at once,
 * and shows what the account holds when the last call has ended. A guest who isn't signed in signs in
 * first. The component around it must be an observer.
 */
export function useFavorite({ restaurantId, restaurantNumber, isFavourite }: Restaurant) {
  const { user } = useStore();
  const logIn = useLogIn();
  const { isLoggedIn } = user;
  const [isFilled, setIsFilled] = useState(isFavourite === true);
  /** Quick presses come before the star is drawn again. */
  const shown = useRef(isFilled);
  const running = useRef(0);
  const wantsToSignIn = useRef(false);

  function show(filled: boolean) {
    shown.current = filled;
    setIsFilled(filled);
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: only news of the record count
  useEffect(() => {
    if (running.current === 0) show(isFavourite === true);
  }, [isFavourite]);

  async function change(action: "add" | "remove" = shown.current ? "remove" : "add") {
    running.current += 1;
    show(action === "add");
    await handle(user.updateFavoriteLocation(restaurantNumber ?? "", action));
    running.current -= 1;
    if (running.current > 0) return;
    show(user.favoriteLocations.some((each) => each.atgRestaurantId === restaurantId));
  }

  useEffect(() => {
    if (!isLoggedIn || !wantsToSignIn.current) return;
    wantsToSignIn.current = false;
    // The account may hold the restaurant already.
    void change("add");
  });

  async function press() {
    if (isLoggedIn) return change();
    wantsToSignIn.current = true;
    await logIn();
    // Who gives up signing in gives up the star as well.
    if (!user.isLoggedIn) wantsToSignIn.current = false;
  }
  return { isFilled, press };
}
