/* The headers of the phone app's screens, for screens that the group writes itself. */
export { JoinWaitlistHeader } from "vornix/widgets/headers/join-waitlist-header";
export { LocationsTopTabScreenHeader } from "vornix/widgets/headers/locations-top-tab-screen-header";
export { WineLockerHeader } from "vornix/widgets/headers/wine-locker-header";
export { MoreHeader } from "../screens/frame/headers/more-header";
export { WineHeader } from "../screens/frame/headers/wine-header";
