import { JoinWaitlistPage } from "vornix/features/waitlist/view/join/join-waitlist-page";

interface JoinWaitlistProps {
  navigation: { goBack(): void; replace(name: string, params?: object): void };
}

/** Once the guest stands in line, their place takes the form's. */
export const JoinWaitlist = ({ navigation }: JoinWaitlistProps) => (
  <JoinWaitlistPage
    goBack={() => navigation.goBack()}
    showEntry={(isNew) =>
      navigation.replace("WaitlistDetails", isNew ? { showOnJoinBanner: true } : undefined)
    }
  />
);
