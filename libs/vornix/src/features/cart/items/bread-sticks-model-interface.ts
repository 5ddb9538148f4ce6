/*
 * Describes a model that takes a cart, a check and the app's attributes, and offers the bread
 * counts, names and links that follow from them. The writable members are set from outside; the
 * read-only ones are derived.
 */
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { TableCheck } from "vornix/api/types/check-types";
import type { CommerceItem } from "vornix/api/types/order-types";
import type { BreadLine } from "./bread-lines";

/** The group's own pages use these members. */
export interface BreadSticksModelInterface {
  cartItems: CommerceItem[] | null | undefined;
  checkDetailItems: NonNullable<TableCheck["order"]>["packagingItems"];
  isBreadCountEnabled: boolean | undefined;
  setAppAttributesData: (attributes?: AppAttributes | null) => void;
  /**
   * `breadCount` is the line's total, already multiplied by `quantity`.
   */
  readonly breadStickItems: (BreadLine & { quantity: number })[];
  readonly totalBreadCount: number;
  readonly checkDetailBreadStickItems: BreadLine[];
  readonly brandSpecificProduct: string | undefined;
  readonly brandCode: string | undefined;
  readonly breadSticksTogoLink: string;
  readonly breadSticksCateringLink: string;
}
