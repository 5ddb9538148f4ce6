import { giftCardMerchantType, siteIdsOf } from "./brand-identity";
import { type EndpointKey, endpoints } from "./endpoints";
import { createEnvironments, type EnvironmentName } from "./environments";
import { publicLinks } from "./public-links";

/** Encrypts and decrypts whole message bodies. */
export interface MessageEncryptionUtil {
  /** Resolves with an XML document that holds the text encrypted for the key's owner. */
  encryptPayload(text: string, publicKeyPEM: string, certificateBody: string): Promise<string>;
  decryptPayload(document: string, privateKeyPEM: string): Promise<string>;
}

/** The servers' public key and certificate, and the app's own private key, as PEM texts. */
interface MessageEncryptionOptions {
  RSAPublicKey: string;
  PEM: string;
  privateKey: string;
}

const signUpSuffixes = { CREATE_ACCOUNT: "createacct", CHECKOUT: "togo_trans" };

/**
 * The configuration of the REST client: its endpoints, the hosts of each environment, and the
 * values that requests share.
 */
export class Config {
  readonly postfix: Record<EndpointKey, string> = { ...endpoints };
  readonly publicLinks = publicLinks;
  readonly config = { environment: "development" as EnvironmentName, ...createEnvironments() };

  conceptCode?: string;
  commonQueryParams?: Record<string, unknown>;
  commonHeaders?: Record<string, string>;
  commonProps?: Record<string, unknown>;
  messageEncryptionUtil?: Partial<MessageEncryptionUtil>;
  messageEncryptionUtilOpts?: MessageEncryptionOptions;

  getConceptCode() {
    return this.conceptCode;
  }
  setConceptCode(conceptCode: string) {
    this.conceptCode = conceptCode;
  }

  getEnvironment() {
    return this.config.environment;
  }
  setEnvironment(name: EnvironmentName) {
    this.config.environment = name;
  }

  getPrefix() {
    return this.config[this.config.environment];
  }
  /**
   * Sets the host for paths that begin with `family`, such as "/api". Without `family`, sets it for
   * all known families.
   */
  setAPIPrefix(prefix: string, family?: string) {
    const settings = this.getPrefix();
    if (family) {
      settings.SERVICES_API_PREFIXES = { ...settings.SERVICES_API_PREFIXES, [family]: prefix };
      return;
    }
    const prefixes = settings.SERVICES_API_PREFIXES;
    for (const known in prefixes) prefixes[known] = prefix;
  }

  getDefaultAPIPrefix() {
    return this.getPrefix().DEFAULT_SERVICES_API_PREFIX;
  }
  setDefaultAPIPrefix(prefix: string) {
    this.getPrefix().DEFAULT_SERVICES_API_PREFIX = prefix;
  }

  getCommonQueryParams() {
    return this.commonQueryParams;
  }
  /** Moves `env` to the environment's settings, because it is sent under another name. */
  setCommonQueryParams(params: Record<string, unknown>) {
    if ("env" in params) {
      this.getPrefix().ENV = params.env ? String(params.env) : undefined;
      delete params.env;
    }
    this.commonQueryParams = params;
  }

  getCommonHeaders() {
    return this.commonHeaders;
  }
  setCommonHeaders(headers: Record<string, string>) {
    this.commonHeaders = headers;
  }

  getCommonProps() {
    return this.commonProps;
  }
  setCommonProps(props: Record<string, unknown>) {
    this.commonProps = props;
  }

  getMessageEncryptionUtil() {
    return this.messageEncryptionUtil;
  }
  setMessageEncryptionUtil(util: Partial<MessageEncryptionUtil>) {
    this.messageEncryptionUtil = util;
  }

  getMessageEncryptionOpts() {
    return this.messageEncryptionUtilOpts;
  }
  setMessageEncryptionOpts(options: MessageEncryptionOptions) {
    this.messageEncryptionUtilOpts = options;
  }

  /** Replaces the path of an endpoint, or adds an endpoint. */
  overrideEndpoint(key: string, path: string) {
    (this.postfix as Record<string, string>)[key] = path;
  }

  getGiftCardType(country = "US") {
    return giftCardMerchantType(this.conceptCode, country);
  }
  getSiteIds() {
    return siteIdsOf(this.conceptCode);
  }
  getKorvelChannel() {
    return { appChannel: "KORVELMOBILEAPP", webChannel: null };
  }
  getSignUpSource(kind: keyof typeof signUpSuffixes = "CREATE_ACCOUNT") {
    const brand = this.conceptCode?.toLowerCase();
    return { appSource: brand ? `${brand}_dovu_${signUpSuffixes[kind]}` : null };
  }
}
