import { getUrlParams } from "vornix/api/query";

/**
 * The pay code in what a scanned QR code says: a link that names it, one that ends in it, or the code
 * itself. Null when there is none.
 */
export function codeInQR(text: string): string | null {
  const [address] = text.trim().split("#");
  const [path, ...rest] = address.split("?");
  const lastStep = path.split("/").at(-1) ?? "";
  const query = rest.length ? rest.join("?") : lastStep;
  if (query.indexOf("=") <= 0) return lastStep || null;
  const values = getUrlParams(`?${query}`);
  const [code] = [values.paymentCode ?? values.code ?? Object.values(values)[0]].flat();
  return code || null;
}
