import { AES_128_CBC, RSA_1_5 } from "vornix/api/encryption/algorithms";
import { getEnvProps } from "vornix/foundation/environment";

type Servers = "STG" | "PRD";

/** Reads a PEM text from the settings, in which "\n" stands for a line break. */
const readPem = (name: string) => (getEnvProps()[name] ?? "").replaceAll("\\n", "\n");

const encryptionFor = (servers: Servers) => ({
  get rsa_pub() {
    return readPem(`${servers}_RSA_PUBLIC_KEY`);
  },
  get pem() {
    return readPem(`${servers}_CERTIFICATE`);
  },
  encryptionAlgorithm: AES_128_CBC,
  keyEncryptionAlgorithm: RSA_1_5,
});

const decryptionFor = (servers: Servers) => ({
  get key() {
    return readPem(`${servers}_PRIVATE_KEY`);
  },
});

/** `STG` has the keys for the staging servers, `PRD` those for the live ones. */
export const ENCRYPTION_OPTIONS = { STG: encryptionFor("STG"), PRD: encryptionFor("PRD") };
export const DECRYPTION_OPTIONS = { STG: decryptionFor("STG"), PRD: decryptionFor("PRD") };

/** Returns the REST client's encryption options for this build. */
export function getMessageEncryptionOptions() {
  const servers = getEnvProps().APP_KV_SERVICES_ENV === "development" ? "STG" : "PRD";
  return {
    RSAPublicKey: ENCRYPTION_OPTIONS[servers].rsa_pub,
    PEM: ENCRYPTION_OPTIONS[servers].pem,
    privateKey: DECRYPTION_OPTIONS[servers].key,
  };
}
