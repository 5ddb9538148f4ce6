import { useEffect, useState } from "react";

/** Follows the value's changes, but only once it has stayed the same for the given time. */
export function useDebounce<T>(value: T, milliseconds: number): T {
  const [settled, setSettled] = useState(value);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(() => value), milliseconds);
    return () => clearTimeout(timer);
  }, [value, milliseconds]);
  return settled;
}
