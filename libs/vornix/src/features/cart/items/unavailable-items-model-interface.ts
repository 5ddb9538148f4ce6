import type { UIError } from "vornix/api/errors/ui-error";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { Refusal, UnavailableItem } from "./unavailable-items-model";

/** The group's own pages use these members. */
export interface UnavailableItemsModelInterface {
  displayUnavailableItemIssueModal: boolean;
  readonly unavailableProducts: Refusal | null;
  readonly productsID: string[] | undefined;
  setAppAttributes: (attributes: AppAttributes | null | undefined) => void;
  setUnavailableProducts: (items: UnavailableItem[] | null, errorMessage?: string | null) => void;
  setDisplayUnavailableItemIssueModal: (isShown: boolean) => void;
  submitErrorHandler: (error: UIError) => boolean;
}
