import { getUrlParams } from "vornix/api/query";

/**
 * Returns the pay code from the text of a QR code: a parameter or the last part of a link, or the
 * whole text. Returns null if there is none.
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
