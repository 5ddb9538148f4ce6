/** What a section of the checkout is about. */
export const sectionTitle = {
  fontSize: 20,
  lineHeight: 26,
  role: "heading",
  variant: "mobileOrderDetailsHeader",
} as const;

/** What the guest is asked within a section. */
export const question = {
  color: "role.text",
  flexShrink: 1,
  fontSize: 16,
  lineHeight: 22,
  variant: "mobileOrderDetailsInput",
} as const;
