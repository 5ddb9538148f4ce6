/* The composite KV widgets, for the group's own web pages. */
export { KVForm } from "vornix/features/kv-form";
export { KVLocationInput } from "vornix/features/restaurants/web/kv-location-input";
export { KVAccordion } from "vornix/widgets/kv/kv-accordion";
export { KVBottomSheet } from "vornix/widgets/kv/kv-bottom-sheet";
export { KVCalendar } from "vornix/widgets/kv/kv-calendar";
export { KVCard } from "vornix/widgets/kv/kv-card";
export { KVContainer } from "vornix/widgets/kv/kv-container";
export { KVCTAWithIconAndText } from "vornix/widgets/kv/kv-cta-with-icon-and-text";
export { KVDateInput } from "vornix/widgets/kv/kv-date-input";
export { KVGuestRelationsSection } from "vornix/widgets/kv/kv-guest-relations-section";
export { KVPDFViewer } from "vornix/widgets/kv/kv-pdf-viewer";
export { KVReceipt } from "vornix/widgets/kv/kv-receipt";
export { KVTimeInput } from "vornix/widgets/kv/kv-time-input";
