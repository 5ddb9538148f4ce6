import { JoinWaitlistPage } from "vornix/features/waitlist/view/join/join-waitlist-page";

interface JoinWaitlistProps {
  navigation: { goBack(): void; replace(name: string, params?: object): void };
}

/** The form to join a waitlist. Once the guest has joined, the waitlist entry replaces it. */
export const JoinWaitlist = ({ navigation }: JoinWaitlistProps) => (
  <JoinWaitlistPage
    goBack={() => navigation.goBack()}
    showEntry={(isNew) =>
      navigation.replace("WaitlistDetails", isNew ? { showOnJoinBanner: true } : undefined)
    }
  />
);
