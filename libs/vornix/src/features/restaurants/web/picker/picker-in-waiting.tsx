import type { AppAttributes } from "vornix/api/types/app-attributes";
import { LoadingSpinner } from "vornix/widgets/small/loading-spinner";
import { SearchInWaiting } from "../search/search-in-waiting";

interface PickerInWaitingProps {
  attributes?: Partial<AppAttributes> | null;
  hasRestaurant: boolean;
}

/** A page before the stores are there that begins with the choice of a restaurant, unless the guest has one. */
export const PickerInWaiting = ({ attributes, hasRestaurant }: PickerInWaitingProps) =>
  hasRestaurant ? <LoadingSpinner /> : <SearchInWaiting attributes={attributes} top="71px" />;
