/** The menu's content is as wide as a phone, and as its columns of cards on wider windows. */
export const menuWidth = { base: "100%", md: "622px", lg: "945px", xl: "1266px" };
