/** For every text that someone else wrote, on its way into HTML. */
export const escapeHtml = (text = "") =>
  text.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);
