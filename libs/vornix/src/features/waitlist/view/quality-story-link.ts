import type { PlatformUtil } from "vornix/core/platform-util";
import { hasText, t } from "vornix/foundation/texts";

const key = "text.joinwaitlist.quality.story.url";

/** Returns the URL of the brand's quality story, if there is one. */
export function qualityStoryLink(platformUtil: PlatformUtil): string | undefined {
  if (!hasText(key)) return;
  const page = t(key);
  return page.startsWith("/") ? `${platformUtil.getBaseDomainURL() ?? ""}${page}` : page;
}
