/* To be deleted once package.json has both. */

declare module "@preeternal/react-native-cookie-manager" {
  import type { Cookie } from "../cookie-jar";

  const CookieManager: {
    getAsArray(url: string): Promise<readonly Cookie[]>;
    getAllAsArray(): Promise<readonly Cookie[]>;
    set(url: string, cookie: Cookie): Promise<boolean>;
    clearByName(url: string, name: string): Promise<boolean>;
    clearAll(): Promise<boolean>;
    removeSessionCookies(): Promise<boolean>;
    flush(): Promise<void>;
  };
  export default CookieManager;
}

declare module "react-native-ssl-public-key-pinning" {
  export function initializeSslPinning(
    options: Record<string, { publicKeyHashes: string[] }>,
  ): Promise<void>;
}
