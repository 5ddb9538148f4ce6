/**
 * Preloads the code that the page lists in its templates: first what renders it, then the stores.
 * Ignores failures, because the import requests the file again.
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
