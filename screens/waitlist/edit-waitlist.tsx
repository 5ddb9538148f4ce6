import { EditWaitlistMobile } from "vornix/features/waitlist/view/edit/edit-waitlist-mobile";

export const EditWaitlist = ({ navigation }: { navigation: { goBack(): void } }) => (
  <EditWaitlistMobile goBack={() => navigation.goBack()} />
);
