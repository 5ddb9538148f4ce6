/** Props of the menu's lists of categories. */
export interface CategoryBarProps {
  /** The code of the category that the menu is scrolled to. */
  activeItem?: string | null;
  /** Scrolls the menu to a category. */
  onItemPress: (code: string) => void;
}
