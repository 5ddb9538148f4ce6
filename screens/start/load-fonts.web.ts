const loads = new Map<string, Promise<FontFace>>();

function load(name: string, file: string) {
  const known = loads.get(name);
  if (known) return known;
  const loading = new FontFace(name, `url(/faces/${file})`).load();
  loads.set(name, loading);
  loading.then(
    (face) => document.fonts.add(face),
    () => loads.delete(name),
  );
  return loading;
}

/** Registers fonts under their names. */
export const loadFonts = (files: Record<string, string>) =>
  Promise.all(Object.entries(files).map(([name, file]) => load(name, file)));
