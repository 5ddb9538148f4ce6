/* The basic KV widgets, for the group's own web pages. */
export { KVBackgroundContainer } from "vornix/widgets/kv/kv-background-container";
export { KVBgImage } from "vornix/widgets/kv/kv-bg-image";
export { KVButton } from "vornix/widgets/kv/kv-button";
export { KVDivider } from "vornix/widgets/kv/kv-divider";
export { KVDropdown } from "vornix/widgets/kv/kv-dropdown";
export { KVImage } from "vornix/widgets/kv/kv-image";
export { KVInfo } from "vornix/widgets/kv/kv-info";
export { KVInput } from "vornix/widgets/kv/kv-input";
export { KVPopoverTooltip } from "vornix/widgets/kv/kv-popover-tooltip";
export { KVReCaptcha } from "vornix/widgets/kv/kv-re-captcha";
export { KVRestaurantAddressWithChangeLocationCard } from "vornix/widgets/kv/kv-restaurant-address-with-change-location-card";
export { KVSpacer } from "vornix/widgets/kv/kv-spacer";
export { KVText } from "vornix/widgets/kv/kv-text";
export { KVZigZagEdge } from "vornix/widgets/kv/kv-zig-zag-edge";
