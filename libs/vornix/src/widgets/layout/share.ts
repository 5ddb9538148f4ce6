import { Platform, Share } from "react-native";
import { Logger } from "vornix/foundation/logger";

interface ShareOptions {
  message?: string;
  url?: string;
  title?: string;
  type?: "general";
}

/** Opens the system's share sheet. Never rejects. */
export async function share({ message = "", url, title }: ShareOptions): Promise<void> {
  try {
    // Android shares only the message, so the message must contain the link.
    const withLink = url && !message.includes(url) ? `${message} ${url}`.trim() : message;
    const isAndroid = Platform.OS === "android";
    await Share.share({ message: isAndroid ? withLink : message, url, title } as never);
  } catch (failure) {
    Logger.log(`Error => ${failure}`);
  }
}
