/** Escapes untrusted text for use in HTML. */
export const escapeHtml = (text = "") =>
  text.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);
