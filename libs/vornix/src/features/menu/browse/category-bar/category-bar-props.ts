export interface CategoryBarProps {
  /** The code of the menu's current category. */
  activeItem?: string | null;
  /** Scrolls the menu to a category. */
  onItemPress: (code: string) => void;
}
