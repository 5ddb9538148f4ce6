import { JoinWaitlistPage } from "vornix/features/waitlist/view/join/join-waitlist-page";

interface JoinWaitlistProps {
  navigation: { goBack(): void; replace(name: string, params?: object): void };
}

/** Replaced by the waitlist entry once the guest has joined. */
export const JoinWaitlist = ({ navigation }: JoinWaitlistProps) => (
  <JoinWaitlistPage
    goBack={() => navigation.goBack()}
    showEntry={(isNew) =>
      navigation.replace("WaitlistDetails", isNew ? { showOnJoinBanner: true } : undefined)
    }
  />
);
