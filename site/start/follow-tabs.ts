import { storageKeys } from "vornix/core/persistence/storage-keys";

/** A guest who signs out in one tab is signed out in all: no page may go on showing what was theirs. */
export function followTabs() {
  addEventListener("storage", ({ key, oldValue, newValue }) => {
    const isGuest = key === `local:${storageKeys.AZURE_AUTH_USER_ID}`;
    if (isGuest && oldValue && oldValue !== newValue) location.reload();
  });
}
