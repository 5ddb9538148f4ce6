/** Preloads the files that the page's templates list, one template after the other. */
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
