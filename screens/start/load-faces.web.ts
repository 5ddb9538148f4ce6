/** Makes faces known under their names. The preview's server has their files. */
export async function loadFaces(files: Record<string, string>) {
  const loads = Object.entries(files).map(([name, file]) =>
    new FontFace(name, `url(/faces/${file})`).load(),
  );
  for (const face of await Promise.all(loads)) document.fonts.add(face);
}
