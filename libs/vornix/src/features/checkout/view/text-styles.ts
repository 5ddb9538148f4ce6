/** The style of section titles in the checkout. */
export const sectionTitle = {
  fontSize: 20,
  lineHeight: 26,
  role: "heading",
  variant: "mobileOrderDetailsHeader",
} as const;

/** The style of questions within a section. */
export const question = {
  color: "role.text",
  flexShrink: 1,
  fontSize: 16,
  lineHeight: 22,
  variant: "mobileOrderDetailsInput",
} as const;
