/**
 * Has the browser fetch the code that the page names: what draws it, and when that has come, that of
 * the stores. Whoever needs a file that doesn't come asks for it again.
 */
export async function fetchNamedCode() {
  for (const { content } of document.querySelectorAll<HTMLTemplateElement>("template.code")) {
    const files = [...content.querySelectorAll("link")].map(
      (link) =>
        new Promise((resolve) => {
          link.onload = resolve;
          link.onerror = resolve;
        }),
    );
    document.head.append(content);
    await Promise.all(files);
  }
}
