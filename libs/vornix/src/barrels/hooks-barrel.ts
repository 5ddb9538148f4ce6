/* The shared hooks, for the group's own web pages. */
export {
  usePreventiOSSafariBounce,
  usePreventPageScroll,
} from "vornix/widgets/hooks/page-scroll";
export { useAskForBiometrics } from "vornix/widgets/hooks/use-ask-for-biometrics";
export { useColorsDesignToken } from "vornix/widgets/hooks/use-colors-design-token";
export { useCombinedRefs } from "vornix/widgets/hooks/use-combined-refs";
export { useFormInteractionAnalytics } from "vornix/widgets/hooks/use-form-interaction-analytics";
export { headerHeightByBreakpoint, useHeaderHeight } from "vornix/widgets/hooks/use-header-height";
export { useHorizontalScroll } from "vornix/widgets/hooks/use-horizontal-scroll";
export { useIsExpanded } from "vornix/widgets/hooks/use-is-expanded";
export { useIsFocusedHook } from "vornix/widgets/hooks/use-is-focused-hook";
export { useIsNarrow as useIsMobile } from "vornix/widgets/hooks/use-is-narrow";
export { useIsPhoneApp as useIsPlatformMobile } from "vornix/widgets/hooks/use-is-phone-app";
export { useKeyboardHeight, useKeyboardListeners } from "vornix/widgets/hooks/use-keyboard";
export { useLoadMore } from "vornix/widgets/hooks/use-load-more";
export { useLogIn } from "vornix/widgets/hooks/use-log-in";
export { useRefreshWhenSeen } from "vornix/widgets/hooks/use-refresh-when-seen";
export { useResourceBundle } from "vornix/widgets/hooks/use-resource-bundle";
export { useScanCreditCard } from "vornix/widgets/hooks/use-scan-credit-card";
export { useTextBasedWidth } from "vornix/widgets/hooks/use-text-based-width";
