import { t } from "vornix/foundation/texts";
import { event, eventWithData, eventWithoutData, type Id, type Text } from "./event";

const withoutTags = (html: string) => html.replace(/<[^>]+>/g, "");

/** Events of pages, forms and dialogs, and of a change of the restaurant. */
export const generalEvents = {
  dispatchPageViewEvent: (pageName?: Text, mobilePayType?: Text) =>
    event("PageView", mobilePayType ? { pageName, mobilePayType } : { pageName }),
  dispatchPageViewSourceEvent: (pageName?: Text, pageSource?: Text, orderId?: Id) =>
    event("PageView", { pageName, pageSource, orderId }),

  dispatchFormStartEvent: eventWithData("Form Start"),
  dispatchFormSubmitEvent: eventWithData("Form Submit"),

  dispatchDisplayModalEvent: (
    modalIntent?: Text,
    modalContent?: Text,
    modalName?: Text,
    productId?: Id,
  ) => event("DisplayModal", { modalIntent, modalContent, modalName, productId }),
  dispatchPopupAppearedEvent: (
    modalName?: Text,
    firstText?: Text,
    restNum?: Id,
    moreTexts?: readonly string[] | null,
    textKey?: Text,
    htmlText?: Text,
    textValues?: Readonly<Record<string, unknown>> | null,
  ) => {
    const texts = [
      ...(firstText ? [firstText] : []),
      ...(moreTexts ?? []),
      ...(textKey ? [withoutTags(t(textKey, textKey, textValues ?? {}))] : []),
      ...(htmlText ? [withoutTags(htmlText)] : []),
    ];
    return event("ModalPageview", { modalName, modaltext: texts.join(", "), restNum });
  },

  dispatchUserChangeLocationEvent: eventWithoutData("USER_CHANGE_LOCATION"),
  dispatchUserChangeLocationSuccessEvent: (change: {
    previousRestNumber?: Id;
    currentRestNumber?: Id;
  }) =>
    event("USER_CHANGE_LOCATION_SUCCESS", {
      previousRestNumber: change.previousRestNumber || "",
      currentRestNumber: change.currentRestNumber,
      changeLocation: true,
    }),
};
