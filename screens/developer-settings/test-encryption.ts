import ApiServices from "vornix/api/api-services";
import { Logger } from "vornix/foundation/logger";
import { DECRYPTION_OPTIONS, ENCRYPTION_OPTIONS } from "../../environment/encryption-options";
import { logFailure } from "../../platform/log-failure";

/** Encrypts and decrypts a word with the keys for the staging servers, and logs the results. */
export async function testEncryption() {
  const { Config, Core } = ApiServices;
  const { rsa_pub, pem } = ENCRYPTION_OPTIONS.STG;
  try {
    const util = Config.getMessageEncryptionUtil();
    const secret = await util?.encryptPayload?.("hellow", rsa_pub, Core.base64Encode(pem));
    Logger.log("------");
    Logger.log(secret);
    Logger.log(await util?.decryptPayload?.(secret ?? "", DECRYPTION_OPTIONS.STG.key));
  } catch (failure) {
    logFailure("The encryption doesn't work:", failure);
  }
}
