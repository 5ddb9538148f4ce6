import { beforeEach, describe, expect, it, vi } from "vitest";
import { openTestApp } from "../testing/test-app";

let app: ReturnType<typeof openTestApp>;

describe("a guest's visits", () => {
  beforeEach(async () => {
    app = openTestApp();
    await app.root.init();
  });

  it("starts", async () => {
    expect(app.root.user.isLoggedIn).toBe(false);
    app.signInPageAnswers("ana@example.com");
    await app.root.user.doLogin();
    expect(app.root.user.isLoggedIn).toBe(true);
    expect(app.root.user.userProfile?.firstName).toBe("Ana");
    await app.restart();
    await app.root.user.trySilentLogin();
    expect(app.root.user.userProfile?.firstName).toBe("Ana");
    await app.root.user.logout();
    expect(app.root.user.isLoggedIn).toBe(false);
    expect(app.root.user.userProfile).toBe(null);
  });
});
