import { page, type Routes } from "./route";

const confirmation = async () =>
  (await import("vornix/features/eclub/web/join-eclub-confirmation")).JoinEclubConfirmation;
const unsubscribe = async () => (await import("vornix/features/eclub/web/unsub-eclub")).UnsubElub;

export const routes: Routes = {
  "/customer-service/join-eclub": page(
    "Eclub",
    async () => (await import("vornix/features/eclub/web/join-eclub")).JoinEClub,
    {
      title: "Join Our eClub",
      loadShell: async () =>
        (await import("vornix/features/eclub/web/join-eclub-shell")).JoinEclubShell,
      begin: ({ user }, { query }) => {
        user.joinEclubModel.isFromAppPunchout = query.eclubsource === "app";
      },
    },
  ),
  "/customer-service/join-eclub/confirmation": page("Eclub", confirmation, { title: "Welcome" }),
  "/customer-service/unsubscribe": page("Eclub", unsubscribe, {
    title: "Unsubscribe",
    loadShell: async () => (await import("vornix/features/eclub/web/unsub-eclub")).UnsubscribeShell,
  }),
};
