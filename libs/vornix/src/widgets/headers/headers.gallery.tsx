import type { ReactNode } from "react";
import type { Root } from "vornix/core/root";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Stage } from "../../../../../gallery/stage";
import { BrandIcon } from "../small/brand-icon";
import { CustomMobileHeader } from "./custom-mobile-header";
import { JoinWaitlistHeader } from "./join-waitlist-header";
import { LocationsTopTabScreenHeader } from "./locations-top-tab-screen-header";
import { SettingModalHeader } from "./setting-modal-header";
import { WineLockerHeader } from "./wine-locker-header";

const navigation = { goBack: () => {} };
const names = [
  "Join Waitlist",
  "Join the waitlist of our restaurant at the Orlando International Premium Outlets",
];
const close = <BrandIcon alt="close" height={20} iconName="overlay-header-close" width={20} />;

function Headers({ children, prepare }: { children: ReactNode; prepare?: (store: Root) => void }) {
  return (
    <Stage isScreen prepare={prepare}>
      <VStack space={4}>{children}</VStack>
    </Stage>
  );
}

export const SignedOut = () => (
  <Headers>
    {names.map((name) => (
      <JoinWaitlistHeader key={name} heading={name} navigation={navigation} />
    ))}
    {["Privacy Notice", "Frequently asked questions about the app and your orders"].map((title) => (
      <SettingModalHeader key={title} navigation={navigation} setting={{ title }} />
    ))}
    <LocationsTopTabScreenHeader navigation={navigation} />
    <WineLockerHeader navigation={navigation} showRightIcon title="My wine lockers" />
    <WineLockerHeader navigation={navigation} title="Keyholders" />
    <CustomMobileHeader
      rightIcon={close}
      title={<Text color="moreHeaderTitleTextColor">Only a right icon</Text>}
    />
    <CustomMobileHeader
      fromMenu
      leftIcon={close}
      rightIcon={close}
      title={<Text color="moreHeaderTitleTextColor">Menu</Text>}
    />
    <CustomMobileHeader title={<Text color="moreHeaderTitleTextColor">Only a title</Text>} />
  </Headers>
);

export const SignedIn = () => (
  <Headers prepare={({ user }) => Object.defineProperty(user, "isLoggedIn", { get: () => true })}>
    <JoinWaitlistHeader heading={names[0]} navigation={navigation} />
  </Headers>
);
