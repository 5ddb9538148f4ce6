/** The drawings of a brand's logos, in the format of `icon-drawings.ts`. */
export type BrandLogos = Record<"logo mark" | "logo wordmark" | "logo full", string>;

/** The style of a brand's icons. */
export interface BrandLook {
  /** Whether corners and line ends are square. */
  sharp: boolean;
  /** The brand's colours for three groups of icons in `icon-names.ts`. */
  colors: Record<"accent" | "ink" | "header", string>;
  logos: BrandLogos;
}
