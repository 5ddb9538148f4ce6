import ApiServices from "vornix/api/api-services";
import { UIError } from "vornix/api/errors/ui-error";
import { ERROR_STRINGS, Errors } from "vornix/foundation/error-texts";
import { handle } from "vornix/foundation/handle";
import { tokenOrSignIn } from "./identity-sign-in";
import type { User } from "./user";

/** Adds or removes a favourite. Reloads the guest's restaurants even after a failure. */
export async function changeFavorite(
  user: User,
  restaurantNum: string | number,
  favouriteLocationAction: "add" | "remove",
) {
  const { appMessages, restaurant } = user.rootStore;
  const jwtToken = await tokenOrSignIn(user);
  const change = { jwtToken, restaurantNum, favouriteLocationAction };
  const [failure, favorites] = await handle(
    user.accountChanges.next(() => ApiServices.User.updateFavoriteLocation(change)),
  );
  if (favorites) user.favoriteLocations = favorites;
  if (failure instanceof UIError) {
    const title =
      favouriteLocationAction === "remove"
        ? ERROR_STRINGS.REMOVE_FAVORITE_LOCATION
        : ERROR_STRINGS.SORRY_SOMETHING_WENT_WRONG;
    const message = failure.errors?.[0]?.message || Errors.UPDATE_FAVORITE_LOCATION.message;
    appMessages.showError(title, message);
  }
  await restaurant?.getUserLocations?.();
}
