/* The shared hooks in one place, for screens and for the web site's pages. */
export * from "vornix/widgets/hooks/page-scroll";
export * from "vornix/widgets/hooks/use-ask-for-biometrics";
export * from "vornix/widgets/hooks/use-colors-design-token";
export * from "vornix/widgets/hooks/use-combined-refs";
export * from "vornix/widgets/hooks/use-form-interaction-analytics";
export * from "vornix/widgets/hooks/use-header-height";
export * from "vornix/widgets/hooks/use-horizontal-scroll";
export * from "vornix/widgets/hooks/use-is-expanded";
export * from "vornix/widgets/hooks/use-is-focused-hook";
export * from "vornix/widgets/hooks/use-is-mobile";
export * from "vornix/widgets/hooks/use-is-platform-mobile";
export * from "vornix/widgets/hooks/use-keyboard";
export * from "vornix/widgets/hooks/use-load-more";
export * from "vornix/widgets/hooks/use-resource-bundle";
export { useScanCreditCard } from "vornix/widgets/hooks/use-scan-credit-card";
export * from "vornix/widgets/hooks/use-text-based-width";
