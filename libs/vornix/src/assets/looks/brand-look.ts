/** Drawings, written as in `icon-drawings.ts`. */
export type BrandLogos = Record<"logo mark" | "logo wordmark" | "logo full", string>;

/** How a brand draws its icons. */
export interface BrandLook {
  /** Square corners and ends. */
  sharp: boolean;
  /** Of icons on buttons, beside text, and in the bar at the top of a screen. */
  colors: Record<"accent" | "ink" | "header", string>;
  logos: BrandLogos;
}
