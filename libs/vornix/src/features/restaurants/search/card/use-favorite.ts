import { useEffect, useRef, useState } from "react";
import { useStore } from "vornix/core/use-store";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { useLogIn } from "vornix/widgets/hooks/use-log-in";

interface Restaurant {
  restaurantId?: string;
  restaurantNumber?: number | string;
  isFavourite?: boolean;
}

/**
 * Returns the state and the press handler of a restaurant's star. For a signed-in guest, a press
 * changes the star at once. After the last request, the star shows what the account holds. The
 * caller must be an observer.
 */
export function useFavorite({ restaurantId, restaurantNumber, isFavourite }: Restaurant) {
  const { user } = useStore();
  const logIn = useLogIn();
  const { isLoggedIn } = user;
  const [isFilled, setIsFilled] = useState(isFavourite === true);
  /** The current state, for presses that come before the next render. */
  const shown = useRef(isFilled);
  const running = useRef(0);
  const wantsToSignIn = useRef(false);

  function show(filled: boolean) {
    shown.current = filled;
    setIsFilled(filled);
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a change of the record counts
  useEffect(() => {
    if (running.current === 0) show(isFavourite === true);
  }, [isFavourite]);

  async function change(action: "add" | "remove" = shown.current ? "remove" : "add") {
    running.current += 1;
    show(action === "add");
    await ignoreFailure(user.updateFavoriteLocation(restaurantNumber ?? "", action));
    running.current -= 1;
    if (running.current > 0) return;
    show(user.favoriteLocations.some((each) => each.atgRestaurantId === restaurantId));
  }

  useEffect(() => {
    if (!isLoggedIn || !wantsToSignIn.current) return;
    wantsToSignIn.current = false;
    // Don't toggle: the restaurant may already be a favourite of the account.
    void change("add");
  });

  async function press() {
    if (isLoggedIn) return change();
    wantsToSignIn.current = true;
    await logIn();
    // If the guest cancels the sign-in, a later one doesn't add the restaurant.
    if (!user.isLoggedIn) wantsToSignIn.current = false;
  }
  return { isFilled, press };
}
