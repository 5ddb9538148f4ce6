import type { Root } from "vornix/core/root";
import { initi18n } from "vornix/foundation/texts";
import { VStack } from "vornix/ui/elements/stack";
import { WebStage } from "../../../../../../gallery/web-stage";
import { GlobalMessageBanner } from "./global-message-banner";
import { JoinWaitlistHeader } from "./join-waitlist-header";
import { MinimalHeader } from "./minimal-header";
import { WaitlistVisibilityHeader } from "./waitlist-visibility-header";

void initi18n({
  appConfigData: {
    "header.richtext.globalBannerMessage": "Sunday lunch is back: <b>three courses</b>.",
    "header.label.careers": "Careers",
  },
});

const Headers = ({ prepare }: { prepare?: (store: Root) => void }) => (
  <WebStage prepare={prepare}>
    <VStack bg="light.175" space={4}>
      <GlobalMessageBanner />
      <JoinWaitlistHeader />
      <JoinWaitlistHeader isPrivateDiningPage />
      <WaitlistVisibilityHeader />
      <MinimalHeader showBackArrow showSignIn />
      <MinimalHeader hideLogoOnMinimalHeader showBackArrow />
    </VStack>
  </WebStage>
);

export const SignedOut = () => <Headers />;

export const SignedIn = () => (
  <Headers
    prepare={({ user }) => {
      Object.defineProperty(user, "isLoggedIn", { get: () => true });
      user.userProfile = { firstName: "Ana", socialLinkInfo: null };
    }}
  />
);
