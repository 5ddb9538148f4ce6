import { when } from "mobx";
import { expect } from "vitest";
import { wait } from "vornix/core/testing/bad-network";
import type { Activity, SimulatedGuest, Steps } from "../simulated-guest";

/** Signs several guests in and out, one after another. */
export class AccountActivity implements Activity {
  private login: string | null = null;

  constructor(private readonly guest: SimulatedGuest) {}

  steps(): Steps {
    const { guest } = this;
    const { user } = guest.root;
    return user.isLoggedIn
      ? { "sign out": () => this.signOut() }
      : { "sign in": () => this.signIn(guest.oneOf(["ana@example.com", "leo@example.com"])) };
  }

  async signIn(login: string) {
    const { guest } = this;
    guest.note(`  ${login}`);
    this.login = login;
    guest.app.mockSignIn(login);
    await guest.root.user.doLogin();
    await when(() => !guest.root.reloadInProgress);
  }

  private async signOut() {
    const { root } = this.guest;
    await root.user.logout();
    await wait(1);
    if (root === this.guest.root && !root.user.isLoggedIn) this.login = null;
  }

  async compare() {
    const { user } = this.guest.root;
    // An earlier request for the profile may have failed.
    if (user.isLoggedIn) await user.refreshCurrentUserProfile();
    const { isLoggedIn, userProfile } = user;
    expect(userProfile?.login ?? null).toBe(isLoggedIn ? this.login : null);
  }
}
