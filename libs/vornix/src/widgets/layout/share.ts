import { Platform, Share } from "react-native";
import { Logger } from "vornix/foundation/logger";

interface ShareOptions {
  message?: string;
  url?: string;
  title?: string;
  type?: "general";
}

/** Opens the system's share sheet and waits until it is closed. It never fails. */
export async function share({ message = "", url, title }: ShareOptions): Promise<void> {
  try {
    // Android shares one text only, which has to hold the link.
    const withLink = url && !message.includes(url) ? `${message} ${url}`.trim() : message;
    const isAndroid = Platform.OS === "android";
    await Share.share({ message: isAndroid ? withLink : message, url, title } as never);
  } catch (failure) {
    Logger.log(`Error => ${failure}`);
  }
}
