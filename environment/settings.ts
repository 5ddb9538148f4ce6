/** All settings are strings, so flags are "true" or "false". */
export const defaultSettings = {
  APP_DEFAULT_LOCALE: "en_US",
  /** "production", or "development" with the sandbox, the developer settings and the staging keys. */
  APP_KV_SERVICES_ENV: "development",
  SSL_PINNING_ENABLED: "false",
  MOBILEPAY_MORE_MENU_ENABLED: "true",
  /** "true" turns off catering deliveries. The web site sets "false". */
  DELIVERY_FLOW_DISABLED: "true",
  /** A path on the brand's web site, or a full URL. */
  JOIN_ECLUB_PUNCHOUT_LINK: "/customer-service/join-eclub?eclubsource=app",
} as const;

export const furtherSettings = [
  // Services. In a development build, some addresses default to the sandbox's.
  "SANDBOX_ADDRESS",
  "APP_DEV_ENDPOINT_OVERRIDE",
  "APP_PRD_ENDPOINT_OVERRIDE",
  "APP_BEER_MENU_HOST",
  "ECLUB_SMS_SERVICE_URL",
  "ECLUB_SMS_SHORT_CODE",
  "ECLUB_SMS_FALLBACK_URL",
  "VOICE_TOKEN_URL",
  "RECAPTCHA_SCRIPT_URL",
  "SOCIAL_SIGN_IN_URL",
  "TWILIO_APPLICATION_SID",
  // Keys of the message encryption, in PEM format with "\n" for line breaks. A build only gets the
  // keys of its own servers.
  "STG_RSA_PUBLIC_KEY",
  "STG_CERTIFICATE",
  "STG_PRIVATE_KEY",
  "PRD_RSA_PUBLIC_KEY",
  "PRD_CERTIFICATE",
  "PRD_PRIVATE_KEY",
  // Public keys for certificate pinning, as SHA-256 hashes in Base64, separated by commas
  "PINNED_KEY_HASHES",
  // Third-party services
  "APP_MAP_SERVICE_TOKEN",
  "DFP_TENANT_ID",
  "LOGIN_FLOW_GOOGLE_AUTH_CLIENT_ID",
  "LOGIN_FLOW_FACEBOOK_AUTH_CLIENT_ID",
  "LOGIN_SOURCE_FACEBOOK_DOMAIN",
  "LOGIN_SOURCE_APPLE_DOMAIN",
  "LOGIN_SOURCE_GOOGLE_DOMAIN",
  "IOS_BUGSEE_ENABLED",
  "ANDROID_BUGSEE_ENABLED",
  "BUGSEE_API_TOKEN_IOS",
  "BUGSEE_API_TOKEN_ANDROID",
  "SESSION_REPLAY_SUBSCRIPTION",
  "SESSION_REPLAY_KEY",
  "IOS_CODE_PUSH_DEPLOYMENT_KEY",
  "ANDROID_CODE_PUSH_DEPLOYMENT_KEY",
  // Email addresses, a link and a phone number on the site's pages
  "EMPLOYMENT_EMAIL",
  "REAL_ESTATE_EMAIL",
  "SUPPLIERS_EMAIL",
  "CAREERS_SITE_URL",
  "ORDER_LIMIT_PHONE_NUMBER",
  // Links that open the app, and other links
  "DEEP_LINK_URL_PREFIX",
  "DEEP_LINK_HOST_PREFIX1",
  "DEEP_LINK_HOST_PREFIX2",
  "DEEP_LINK_HOST_PREFIX3",
  "DEEP_LINK_HOST_PREFIX4",
  "DEEP_LINK_HOST_PREFIX5",
  "DEEP_LINK_HOST_PREFIX6",
  "APP_STORE_URL",
  "PLAY_STORE_URL",
  "FAQ_PUNCHOUT_LINK",
  "ALLERGEN_NUTRITIONAL_INFO_PREFIX_LINK",
  "HOME_SCREEN_VIDEO_URL",
  "RESERVATION_PROVIDER_TERMS_URL",
  "RESERVATION_PROVIDER_PRIVACY_URL",
  // Other settings
  "APP_UPDATE_MESSAGE",
  "APP_PERSIST_VER",
  "KV_ENV",
  "APP_KV_ENV",
  "BYPASS_BIOMETRIC_AUTH_FOR_SAVED_CREDS",
  "KEYHOLDER_PLACEHOLDER_EMAIL",
  "CURBSIDE_FLOW_DISABLED",
  "ORDER_TRACKING_FLOW_DISABLED",
  "NOTIFY_GUEST_ARRIVAL",
  "APP_ORDER_SESSION_TOKEN_RETRY_COUNT",
  "APP_ORDER_SESSION_TOKEN_FAILURE_IN_REST_PAYMENT_FALLBACK",
  "APP_CHECK_SUMMARY_API_RETRY_COUNT",
] as const;

/**
 * Prefixes of settings such as `API_ENDPOINT_OVERRIDE_CART`, which overrides an endpoint, and
 * `ENVIRONMENT_DZ_STAGE1`, which sets a test server's address.
 */
export const settingPrefixes = ["API_ENDPOINT_OVERRIDE_", "ENVIRONMENT_"] as const;

/** Private keys must not be sent to third-party services. */
export const isPrivateKey = (name: string) => name.endsWith("_PRIVATE_KEY");
