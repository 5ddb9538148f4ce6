/** The page that shows the bread. */
export interface UpsellPlace {
  /** Shows a link to add more bread. */
  showUpsellLink?: boolean;
  /** The page's name in analytics. */
  pageName: string;
  /** Called before the link opens a dish. */
  onClose?: () => void;
}
