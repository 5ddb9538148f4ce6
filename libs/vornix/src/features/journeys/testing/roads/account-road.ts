import { when } from "mobx";
import { expect } from "vitest";
import { wait } from "vornix/core/testing/bad-network";
import type { Road, Steps, Traveller } from "../traveller";

/** Several people use the phone, one after another. */
export class AccountRoad implements Road {
  /** Who signed in last, if they haven't signed out since. */
  private login: string | null = null;

  constructor(private readonly guest: Traveller) {}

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
    // As the account's screen does it.
    if (user.isLoggedIn) await user.refreshCurrentUserProfile();
    const { isLoggedIn, userProfile } = user;
    expect(userProfile?.login ?? null).toBe(isLoggedIn ? this.login : null);
  }
}
