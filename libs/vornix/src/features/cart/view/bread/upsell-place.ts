/** Where the bread stands, and whether more of it is offered there. */
export interface UpsellPlace {
  /** Offers more bread. */
  showUpsellLink?: boolean;
  /** Names the screen for analytics. */
  pageName: string;
  /** The guest is about to leave for the dish with more bread. */
  onClose?: () => void;
}
