import type { PlatformUtil } from "vornix/core/platform-util";
import { hasText, t } from "vornix/foundation/texts";

const key = "text.joinwaitlist.quality.story.url";

/** The page on which a brand tells how it cooks: one of its web site's, or any other. */
export function qualityStoryLink(platformUtil: PlatformUtil): string | undefined {
  if (!hasText(key)) return;
  const page = t(key);
  return page.startsWith("/") ? `${platformUtil.getBaseDomainURL() ?? ""}${page}` : page;
}
